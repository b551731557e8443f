import { isRecord } from "@/api/isRecord";
import { isStorePage } from "@/navigation/links/storeOrigin";
import type { PageMessage } from "@/platform/webView/types";

interface ChosenLineup {
  name?: string;
  productIds?: string[];
}

/** The lineup that the store's page tells of. Other messages, and those of other pages, tell of none. */
export function chosenLineup({ text, pageAddress }: PageMessage): ChosenLineup | undefined {
  if (!isStorePage(pageAddress)) return undefined;
  try {
    const message: unknown = JSON.parse(text);
    if (!isRecord(message)) return undefined;
    return isRecord(message.lineUpData) ? message.lineUpData : undefined;
  } catch {
    return undefined;
  }
}
