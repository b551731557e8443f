import { removePrivateData } from "@/platform/monitoring/removePrivateData";

type JsonObject = { readonly [name: string]: unknown };

function isObject(json: unknown): json is JsonObject {
  return typeof json === "object" && json !== null && !Array.isArray(json);
}

/** Returns a call's request and first result without private data, for monitoring. Throws if a text is not JSON. */
export function toReportableCall(entryText = "{}", replyText = "{}"): { request: JsonObject; result: unknown } {
  const request = removePrivateData(JSON.parse(entryText));
  const reply: unknown = JSON.parse(replyText);
  const results = isObject(reply) && Array.isArray(reply.results) ? reply.results : [];
  return { request: isObject(request) ? request : {}, result: removePrivateData(results[0] ?? {}) };
}
