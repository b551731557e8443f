import { withoutCredentials } from "@/platform/monitoring/withoutCredentials";

type JsonObject = { readonly [name: string]: unknown };

function isObject(json: unknown): json is JsonObject {
  return typeof json === "object" && json !== null && !Array.isArray(json);
}

/**
 * What monitoring may learn of a call: its request, as the gateway client attached it, and the first of the results in
 * the reply. Fails on a text that is not JSON.
 */
export function reportableCall(entryText = "{}", replyText = "{}"): { request: JsonObject; result: unknown } {
  const request = withoutCredentials(JSON.parse(entryText));
  const reply: unknown = JSON.parse(replyText);
  const results = isObject(reply) && Array.isArray(reply.results) ? reply.results : [];
  return { request: isObject(request) ? request : {}, result: withoutCredentials(results[0] ?? {}) };
}
