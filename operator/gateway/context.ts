import type { PartOf } from "@/api/gateway/codec";
import type { GatewayBatchRequest_Request, GatewayBatchResult_Result } from "@/api/protocol/gateway";
import { GraphqlContext } from "../graphql/context";
import type { LocalWorld } from "../localWorld";
import { holderOf, sessionRefusal } from "../world/sessions";
import type { User } from "../world/users";

/** What an operation knows of its request. */
export class GatewayContext {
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
    const { visitor } = this;
    if (visitor) return visitor;
    throw sessionRefusal(this.world, this.authorization);
  }

  /** The same request, passed on to the service that keeps people's accounts. */
  get forwarded(): GraphqlContext {
    return new GraphqlContext(this.world, this.authorization);
  }
}

type Requests = Required<GatewayBatchRequest_Request>;
type Results = Required<GatewayBatchResult_Result>;
export type OperationName = keyof Requests & keyof Results;

/** One domain's operations: each reads its request in full and gives the members of its result that are set. */
export type Operations = {
  [Name in OperationName]?: (request: Requests[Name], context: GatewayContext) => PartOf<Results[Name]>;
};
