import type { DiscoveryGetDeckResult_Deck } from "@/api/protocol/discovery";

export interface HomeMenuEntry {
  id: string;
  name: string;
  /** The page's index, or -1 for a link. */
  index: number;
  deepLink?: string;
  highlightAt: number;
  /** The event name for a tap, from the server. */
  nameTag: string;
}

/** Returns an entry for each deck. Only decks without a link have a page. */
export function homeMenuOf(decks: readonly DiscoveryGetDeckResult_Deck[]): HomeMenuEntry[] {
  let pages = 0;
  return decks.map(({ id, name, nameTag, highlightAt, link }) => {
    const deepLink = link?.deepLink?.value || undefined;
    return { id, name, nameTag, highlightAt, deepLink, index: deepLink ? -1 : pages++ };
  });
}

/** Whether the deck has news since the user last saw it. False until the user has seen any deck. */
export function hasNews({ id, highlightAt }: HomeMenuEntry, seen: Readonly<Record<string, number>> | null): boolean {
  return seen !== null && highlightAt > (seen[id] ?? 0);
}
