import type { DiscoveryGetDeckResult_Deck } from "@/api/protocol/discovery";

export interface HomeMenuEntry {
  id: string;
  name: string;
  /** The page that it turns to; -1 for a link. */
  index: number;
  deepLink?: string;
  highlightAt: number;
  /** The operator's own name for the event of a tap. */
  nameTag: string;
}

/** An entry for each deck, in the operator's order. Only decks without a link have a page. */
export function homeMenuOf(decks: readonly DiscoveryGetDeckResult_Deck[]): HomeMenuEntry[] {
  let pages = 0;
  return decks.map(({ id, name, nameTag, highlightAt, link }) => {
    const deepLink = link?.deepLink?.value || undefined;
    return { id, name, nameTag, highlightAt, deepLink, index: deepLink ? -1 : pages++ };
  });
}

/** Whether there is news on a deck since it was last seen. As long as nothing was ever seen, nothing is news. */
export function hasNews({ id, highlightAt }: HomeMenuEntry, seen: Readonly<Record<string, number>> | null): boolean {
  return seen !== null && highlightAt > (seen[id] ?? 0);
}
