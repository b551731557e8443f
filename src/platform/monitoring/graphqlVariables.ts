import { removePrivateData } from "./removePrivateData";

/** Returns JSON text for a header, with all non-ASCII characters escaped. */
export function variablesHeader(variables: Record<string, unknown> = {}): string {
  return JSON.stringify(removePrivateData(variables)).replace(
    /[^\x20-\x7e]/g,
    (letter) => `\\u${letter.charCodeAt(0).toString(16).padStart(4, "0")}`,
  );
}
