import { isSameOrigin } from "@/platform/webView/origin";
import type { PageMessage } from "@/platform/webView/types";

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === "object" && value !== null;

/** The record that a payment page has sent. Pages of banks and card companies pass through the same view, and are not believed. */
export function readPageMessage({ text, pageAddress }: PageMessage, ownPage: string): Record<string, unknown> {
  if (!isSameOrigin(pageAddress, ownPage)) return {};
  try {
    const message: unknown = JSON.parse(text);
    return isRecord(message) ? message : {};
  } catch {
    return {};
  }
}
