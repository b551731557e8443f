type JsonObject = { readonly [name: string]: unknown };

const credentialNames = /(token|nonce|secret|password|signature|credential)$|^(imp_?uid|pre_?signed_?url)$/i;
/** Places in a list, no secrets. */
const cursorNames = new Set(["nextToken", "prevToken"]);

function isObject(json: unknown): json is JsonObject {
  return typeof json === "object" && json !== null && !Array.isArray(json);
}

function isCredential(name: string, owner: JsonObject): boolean {
  // A picture's message is the address that it was uploaded to, and whoever knows it can upload there too.
  if (name === "content") return "chatType" in owner;
  if (name === "code") return "idToken" in owner;
  return credentialNames.test(name) && !cursorNames.has(name);
}

/** The same JSON without the members that let their reader act in a person's name. */
export function withoutCredentials(json: unknown): unknown {
  if (Array.isArray(json)) return json.map(withoutCredentials);
  if (!isObject(json)) return json;
  const kept = Object.entries(json).filter(([name]) => !isCredential(name, json));
  return Object.fromEntries(kept.map(([name, value]) => [name, withoutCredentials(value)]));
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
