import { isRecord } from "@/api/isRecord";
import { believedRecord } from "@/features/webView/page/pageMessage";
import type { PageMessage } from "@/platform/webView/types";

/** What every page of the brand pay posts to the app when it ends. */
export interface BrandPayPageResult {
  success?: unknown;
  /** `{ code: "USER_CANCEL" }`, or the person's `accounts` and `cards`; mostly as JSON text. */
  message?: unknown;
}

export type PageEnding =
  { kind: "cancelled" | "failed" } | { kind: "registered"; hasAccount: boolean; hasCard: boolean };

/** Nothing for a message that cannot be read, or that a page of somebody else has sent. */
export function readEnding(posted: PageMessage, ownPage: string): PageEnding | undefined {
  const result: BrandPayPageResult | undefined = believedRecord(posted, ownPage);
  const details = result && detailsOf(result);
  if (!result || !details) return undefined;
  if (details.code === "USER_CANCEL") return { kind: "cancelled" };
  if (result.success !== true) return { kind: "failed" };

  const { accounts, cards } = details;
  const hasLists = Array.isArray(accounts) && Array.isArray(cards);
  return { kind: "registered", hasAccount: hasLists && accounts.length > 0, hasCard: hasLists && cards.length > 0 };
}

function detailsOf({ message }: BrandPayPageResult): Record<string, unknown> | undefined {
  try {
    const details: unknown = typeof message === "string" && message ? JSON.parse(message) : message;
    return isRecord(details) ? details : {};
  } catch {
    return undefined;
  }
}
