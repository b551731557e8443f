import { isRecord } from "@/api/isRecord";
import { isSameOrigin } from "@/platform/webView/origin";
import type { PageMessage } from "@/platform/webView/types";

/** The record that a payment page has sent. Pages of banks and card companies pass through the same view, and are not believed. */
export function believedRecord({ text, pageAddress }: PageMessage, ownPage: string) {
  if (!isSameOrigin(pageAddress, ownPage)) return undefined;
  try {
    const message: unknown = JSON.parse(text);
    return isRecord(message) ? message : undefined;
  } catch {
    return undefined;
  }
}

/** For readers to whom a message without members means nothing. */
export function readPageMessage(message: PageMessage, ownPage: string): Record<string, unknown> {
  return believedRecord(message, ownPage) ?? {};
}
