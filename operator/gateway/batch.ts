import { isRecord } from "@/api/isRecord";
import { GatewayBatchRequest, GatewayBatchResult } from "@/api/protocol/gateway";
import { ErrorMessage_ErrorCode } from "@/api/protocol/records/errorMessage";
import { json, type Routes } from "../http/router";
import { Refusal } from "../world/refusal";
import { GatewayContext, type OperationName } from "./context";
import { operations } from "./operations";

function toErrorMessage(failure: unknown) {
  if (failure instanceof Refusal) {
    return { code: ErrorMessage_ErrorCode[failure.code], messageLines: [failure.message] };
  }
  console.error(failure);
  return { code: ErrorMessage_ErrorCode.UNKNOWN, messageLines: ["잠시 후 다시 시도해 주세요."] };
}

/** Runs one operation. The cast is needed because TypeScript cannot relate the types of request and result by name. */
function runOperation(name: OperationName, request: unknown, context: GatewayContext): unknown {
  const operation = operations[name] as (request: unknown, context: GatewayContext) => unknown;
  return operation(request, context);
}

/** Removes nested records from every record with an id. */
function withoutNestedRecords(json: unknown): unknown {
  if (Array.isArray(json)) return json.map(withoutNestedRecords);
  if (!isRecord(json)) return json;
  const isOptional = (member: unknown) => "id" in json && isRecord(member) && !Array.isArray(member);
  const members = Object.entries(json).filter(([, member]) => !isOptional(member));
  return Object.fromEntries(members.map(([name, member]) => [name, withoutNestedRecords(member)]));
}

export const gatewayRoutes: Routes = {
  async "POST /gateway/GatewayBatch"({ request, world }) {
    const context = new GatewayContext(world, request.headers.get("authorization"));
    const { requests } = GatewayBatchRequest.fromJSON(await request.json());
    const results: Record<string, unknown>[] = [];
    const errors: { request: string; error: ReturnType<typeof toErrorMessage> }[] = [];

    for (const entry of requests) {
      for (const [name, message] of Object.entries(entry)) {
        if (message === undefined) continue;
        try {
          results.push({ [name]: runOperation(name as OperationName, message, context) });
        } catch (failure) {
          errors.push({ request: name, error: toErrorMessage(failure) });
        }
      }
    }
    const answer = GatewayBatchResult.toJSON(GatewayBatchResult.create({ results, errors }));
    return json(world.omitsOptionalFields ? withoutNestedRecords(answer) : answer);
  },
};
