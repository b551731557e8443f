/** Names under which sign-in data travels, in whatever spelling. */
const SECRET_NAME = /token|nonce|secret|password|authorization|^code$/i;

/** A copy without the members that would let a reader of the reports act as the user. */
export function withoutSecrets(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(withoutSecrets);
  if (typeof value !== "object" || value === null) return value;
  const kept = Object.entries(value).filter(([name]) => !SECRET_NAME.test(name));
  return Object.fromEntries(kept.map(([name, member]) => [name, withoutSecrets(member)]));
}

/** JSON text that fits into a header: everything beyond ASCII is escaped. */
export function variablesHeader(variables: Record<string, unknown> = {}): string {
  return JSON.stringify(withoutSecrets(variables)).replace(
    /[^\x20-\x7e]/g,
    (letter) => `\\u${letter.charCodeAt(0).toString(16).padStart(4, "0")}`,
  );
}
