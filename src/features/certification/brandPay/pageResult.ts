import { isRecord } from "@/api/isRecord";
import { readTrustedMessage } from "@/features/webView/page/pageMessage";
import type { PageMessage } from "@/platform/webView/types";

/** The message that every page of the brand pay sends to the app when it ends. */
export interface BrandPayPageResult {
  success?: unknown;
  /** `{ code: "USER_CANCEL" }`, or the user's `accounts` and `cards`. Usually JSON text. */
  message?: unknown;
}

export type PageEnding =
  { kind: "cancelled" | "failed" } | { kind: "registered"; hasAccount: boolean; hasCard: boolean };

/** Returns undefined for invalid messages and for messages from other sites. */
export function readEnding(posted: PageMessage, ownPage: string): PageEnding | undefined {
  const result: BrandPayPageResult | undefined = readTrustedMessage(posted, ownPage);
  const details = result && parseDetails(result);
  if (!result || !details) return undefined;
  if (details.code === "USER_CANCEL") return { kind: "cancelled" };
  if (result.success !== true) return { kind: "failed" };

  const { accounts, cards } = details;
  const hasLists = Array.isArray(accounts) && Array.isArray(cards);
  return { kind: "registered", hasAccount: hasLists && accounts.length > 0, hasCard: hasLists && cards.length > 0 };
}

function parseDetails({ message }: BrandPayPageResult): Record<string, unknown> | undefined {
  try {
    const details: unknown = typeof message === "string" && message ? JSON.parse(message) : message;
    return isRecord(details) ? details : {};
  } catch {
    return undefined;
  }
}
