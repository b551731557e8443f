import { isRecord } from "@/api/isRecord";
import { isSameOrigin } from "@/platform/webView/origin";
import type { PageMessage } from "@/platform/webView/types";

/** Returns the record that the payment page has sent. Ignores other pages in the same view, such as those of banks. */
export function readTrustedMessage({ text, pageAddress }: PageMessage, ownPage: string) {
  if (!isSameOrigin(pageAddress, ownPage)) return undefined;
  try {
    const message: unknown = JSON.parse(text);
    return isRecord(message) ? message : undefined;
  } catch {
    return undefined;
  }
}

/** The same, but returns an empty record for invalid messages. */
export function readPageMessage(message: PageMessage, ownPage: string): Record<string, unknown> {
  return readTrustedMessage(message, ownPage) ?? {};
}
