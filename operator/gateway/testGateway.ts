/*
 * Lets tests call gateway operations by name without a network. `call` wraps one request in a
 * batch, sends it through the router and unwraps the one result. The router is shared, but each
 * `openGateway` has its own world, so changes made through one don't appear in another.
 */
import type { PartOf } from "@/api/gateway/codec";
import {
  type GatewayBatchRequest_Request,
  GatewayBatchResult,
  type GatewayBatchResult_Result,
} from "@/api/protocol/gateway";
import { createRouter } from "../http/router";
import { createWorld } from "../localWorld";
import { gatewayRoutes } from "./batch";
import type { OperationName } from "./context";

const route = createRouter(gatewayRoutes);

/** Creates a separate shop, and a function that calls its gateway with the app's own codec. */
export function openGateway() {
  const world = createWorld();

  async function call<Name extends OperationName>(
    name: Name,
    request: PartOf<Required<GatewayBatchRequest_Request>[Name]>,
    userId?: string,
  ): Promise<Required<GatewayBatchResult_Result>[Name]> {
    // Without a user id no authorization header is sent, so the call is made as a signed-out
    // visitor.
    const response = await route(
      new Request(`${world.origin}/gateway/GatewayBatch`, {
        method: "POST",
        headers: userId ? { authorization: world.sessions.createToken(userId) } : {},
        body: JSON.stringify({ requests: [{ [name]: request }] }),
      }),
      world,
    );
    const { results, errors } = GatewayBatchResult.fromJSON(await response?.json());
    const result = results[0]?.[name];
    // A failed operation surfaces as an exception with the first message line of the first error.
    if (result === undefined) throw new Error(errors[0]?.error?.messageLines[0] ?? "No answer");
    return result as Required<GatewayBatchResult_Result>[Name];
  }

  return { world, call };
}
