import type { Fields as PbFields } from "@/api/graphql/schema/pb.fields.generated";
import type { Fields as PcFields } from "@/api/graphql/schema/pc.fields.generated";
import type { Fields as PdFields } from "@/api/graphql/schema/pd.fields.generated";
import type { Fields as PlFields } from "@/api/graphql/schema/pl.fields.generated";
import type { Fields as PmFields } from "@/api/graphql/schema/pm.fields.generated";
import type { Fields as PsFields } from "@/api/graphql/schema/ps.fields.generated";
import type { LocalWorld } from "../localWorld";
import type { Account } from "../world/accounts";
import { titledRefusal } from "../world/refusal";
import { holderOf, sessionRefusal } from "../world/sessions";
import type { User } from "../world/users";

/** What an operation knows of its request. */
export class GraphqlContext {
  /** Goes out with the reply; the phone keeps it in place of the token that it sent. */
  renewedToken?: string;

  constructor(
    readonly world: LocalWorld,
    private readonly authorization: string | null,
  ) {}

  /** Who asks, if anyone is signed in. */
  get visitor(): User | undefined {
    return holderOf(this.world, this.authorization);
  }

  /** The signed-in person; the operation is refused to anyone else. */
  get user(): User {
    const user = this.visitor;
    if (user?.isCertified) return user;
    if (user)
      throw titledRefusal("본인인증이 필요합니다.", "본인인증을 마쳐 주세요.", "IDENTITY_CERTIFICATION_REQUIRED");
    throw sessionRefusal(this.world, this.authorization);
  }

  /** What the shop keeps for the signed-in person alone. */
  get account(): Account {
    return this.world.accounts.need(this.user.id);
  }

  endSession(): void {
    this.world.sessions.close(this.authorization);
  }
}

/** The root fields of each service, with the arguments that they take. */
interface Services {
  pd: PdFields;
  pc: PcFields;
  pb: PbFields;
  pl: PlFields;
  ps: PsFields;
  pm: PmFields;
}
export type ServiceName = keyof Services;

/** What answers each field. It may give functions in place of values: they run only when the value is asked for. */
export type AllOperations<Service extends ServiceName> = {
  [Field in keyof Services[Service]]: (args: Services[Service][Field], context: GraphqlContext) => unknown;
};

/** Those of one domain. */
export type Operations<Service extends ServiceName> = Partial<AllOperations<Service>>;
