import type { Fields as PbFields } from "@/api/graphql/schema/pb.fields.generated";
import type { Fields as PcFields } from "@/api/graphql/schema/pc.fields.generated";
import type { Fields as PdFields } from "@/api/graphql/schema/pd.fields.generated";
import type { Fields as PlFields } from "@/api/graphql/schema/pl.fields.generated";
import type { Fields as PmFields } from "@/api/graphql/schema/pm.fields.generated";
import type { Fields as PsFields } from "@/api/graphql/schema/ps.fields.generated";
import type { LocalWorld } from "../localWorld";
import type { Account } from "../world/accounts";
import { titledRefusal } from "../world/refusal";
import { sessionRefusal, userOfToken } from "../world/sessions";
import type { User } from "../world/users";

/** The request's data for an operation. */
export class GraphqlContext {
  /** Sent with the response. The app replaces its token with it. */
  renewedToken?: string;

  constructor(
    readonly world: LocalWorld,
    private readonly authorization: string | null,
  ) {}

  /** The signed-in user, if any. */
  get visitor(): User | undefined {
    return userOfToken(this.world, this.authorization);
  }

  /** The signed-in and certified user. Throws a refusal for anyone else. */
  get user(): User {
    const user = this.visitor;
    if (user?.isCertified) return user;
    if (user)
      throw titledRefusal("본인인증이 필요합니다.", "본인인증을 마쳐 주세요.", "IDENTITY_CERTIFICATION_REQUIRED");
    throw sessionRefusal(this.world, this.authorization);
  }

  /** The signed-in user's private data. */
  get account(): Account {
    return this.world.accounts.getOrThrow(this.user.id);
  }

  endSession(): void {
    this.world.sessions.close(this.authorization);
  }
}

/** The root fields of each service, with their arguments. */
interface Services {
  pd: PdFields;
  pc: PcFields;
  pb: PbFields;
  pl: PlFields;
  ps: PsFields;
  pm: PmFields;
}
export type ServiceName = keyof Services;

/** One function per root field. Its result may contain functions, which run only if their field is requested. */
export type AllOperations<Service extends ServiceName> = {
  [Field in keyof Services[Service]]: (args: Services[Service][Field], context: GraphqlContext) => unknown;
};

export type Operations<Service extends ServiceName> = Partial<AllOperations<Service>>;
