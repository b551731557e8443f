import { withoutCredentials } from "./withoutCredentials";

/** JSON text that fits into a header: everything beyond ASCII is escaped. */
export function variablesHeader(variables: Record<string, unknown> = {}): string {
  return JSON.stringify(withoutCredentials(variables)).replace(
    /[^\x20-\x7e]/g,
    (letter) => `\\u${letter.charCodeAt(0).toString(16).padStart(4, "0")}`,
  );
}
