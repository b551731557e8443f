const credentialNames =
  /(token|nonce|secret|password|authorization|signature|credential)$|^(imp_?uid|pre_?signed_?url)$/i;
/** Places in a list, no secrets. */
const cursorNames = new Set(["nextToken", "prevToken"]);

function isCredential(name: string, owner: object): boolean {
  // A picture's message is the address that it was uploaded to, and whoever knows it can upload there too.
  if (name === "content") return "chatType" in owner;
  if (name === "code") return "idToken" in owner;
  return credentialNames.test(name) && !cursorNames.has(name);
}

/** The same JSON without the members that let their reader act in a person's name. */
export function withoutCredentials(json: unknown): unknown {
  if (Array.isArray(json)) return json.map(withoutCredentials);
  if (typeof json !== "object" || json === null) return json;
  const kept = Object.entries(json).filter(([name]) => !isCredential(name, json));
  return Object.fromEntries(kept.map(([name, value]) => [name, withoutCredentials(value)]));
}
