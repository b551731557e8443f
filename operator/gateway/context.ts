import type { PartOf } from "@/api/gateway/codec";
import type { GatewayBatchRequest_Request, GatewayBatchResult_Result } from "@/api/protocol/gateway";
import { GraphqlContext } from "../graphql/context";
import type { LocalWorld } from "../localWorld";
import { sessionRefusal, userOfToken } from "../world/sessions";
import type { User } from "../world/users";

/** The request's data for an operation. */
export class GatewayContext {
  constructor(
    readonly world: LocalWorld,
    private readonly authorization: string | null,
  ) {}

  /** The signed-in user, if any. */
  get visitor(): User | undefined {
    return userOfToken(this.world, this.authorization);
  }

  /** The signed-in user. Throws a refusal for a visitor. */
  get user(): User {
    const { visitor } = this;
    if (visitor) return visitor;
    throw sessionRefusal(this.world, this.authorization);
  }

  /** The same request for the GraphQL operations. */
  get forwarded(): GraphqlContext {
    return new GraphqlContext(this.world, this.authorization);
  }
}

type Requests = Required<GatewayBatchRequest_Request>;
type Results = Required<GatewayBatchResult_Result>;
export type OperationName = keyof Requests & keyof Results;

/** The operations of one domain. A result contains only the fields that are set. */
export type Operations = {
  [Name in OperationName]?: (request: Requests[Name], context: GatewayContext) => PartOf<Results[Name]>;
};
