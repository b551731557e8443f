import { isStorePage } from "@/navigation/links/storeOrigin";
import type { PageMessage } from "@/platform/webView/types";

interface ChosenLineup {
  name?: string;
  productIds?: string[];
}

const isRecord = (value: unknown): value is object => typeof value === "object" && value !== null;

/** The lineup that the store's page tells of. Other messages, and those of other pages, tell of none. */
export function chosenLineup({ text, pageAddress }: PageMessage): ChosenLineup | undefined {
  if (!isStorePage(pageAddress)) return undefined;
  try {
    const message: unknown = JSON.parse(text);
    if (!isRecord(message) || !("lineUpData" in message)) return undefined;
    return isRecord(message.lineUpData) ? message.lineUpData : undefined;
  } catch {
    return undefined;
  }
}
