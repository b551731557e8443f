import { isRecord } from "@/api/isRecord";
import { isStorePage } from "@/navigation/links/storeOrigin";
import type { PageMessage } from "@/platform/webView/types";

interface SelectedLineup {
  name?: string;
  productIds?: string[];
}

/** Returns the lineup in a message from our own web page, and undefined for any other message. */
export function selectedLineupOf({ text, pageAddress }: PageMessage): SelectedLineup | undefined {
  if (!isStorePage(pageAddress)) return undefined;
  try {
    const message: unknown = JSON.parse(text);
    if (!isRecord(message)) return undefined;
    return isRecord(message.lineUpData) ? message.lineUpData : undefined;
  } catch {
    return undefined;
  }
}
