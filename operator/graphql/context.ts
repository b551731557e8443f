import type { Account } from "../world/accounts";
import { Refusal, titledRefusal } from "../world/refusal";
import type { User } from "../world/users";
import type { World } from "../world/world";

/** What an operation knows of its request. */
export class GraphqlContext {
  /** Goes out with the reply; the phone keeps it in place of the token that it sent. */
  renewedToken?: string;

  constructor(
    readonly world: World,
    private readonly authorization: string | null,
  ) {}

  /** Who asks, if anyone is signed in. */
  get visitor(): User | undefined {
    const session = this.world.sessions.check(this.authorization);
    return session.state === "signedIn" ? this.world.users.get(session.userId) : undefined;
  }

  /** The signed-in person; the operation is refused to anyone else. */
  get user(): User {
    const user = this.visitor;
    if (user?.isCertified) return user;
    if (user)
      throw titledRefusal("본인인증이 필요합니다.", "본인인증을 마쳐 주세요.", "IDENTITY_CERTIFICATION_REQUIRED");
    const isGuest = this.world.sessions.check(this.authorization).state === "guest";
    throw isGuest
      ? new Refusal("AUTHORIZATION_REQUIRED", "No auth token")
      : new Refusal("INVALID_ACCESS_TOKEN", "jwt expired");
  }

  /** What the shop keeps for the signed-in person alone. */
  get account(): Account {
    return this.world.accounts.need(this.user.id);
  }

  endSession(): void {
    this.world.sessions.close(this.authorization);
  }
}

/** Root fields by name. What they give back may hold functions: those run only when the field is asked for. */
export type Operations = Record<string, (args: never, context: GraphqlContext) => unknown>;
