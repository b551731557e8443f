const PAGE_SIZE = 30;

interface ListedItem {
  id: string;
  /** Milliseconds. */
  createdAt?: unknown;
}

/** Removes duplicates, because pages can overlap if the campaign changes between two requests. */
function uniqueItems<Item extends ListedItem>(pages: readonly (readonly Item[])[]): Item[] {
  return [...new Map(pages.flat().map((item) => [item.id, item])).values()];
}

/** Returns the start time of the next page. Undefined after a short first page or a later page without new items. */
export function nextFromAt(pages: readonly (readonly ListedItem[])[]): number | undefined {
  const last = pages.at(-1)?.at(-1);
  const isShort = pages.length === 1 && (pages[0]?.length ?? 0) < PAGE_SIZE;
  const hasNoNewItems = pages.length > 1 && uniqueItems(pages).length === uniqueItems(pages.slice(0, -1)).length;
  return last && !isShort && !hasNoNewItems ? Number(last.createdAt) - 1 : undefined;
}
