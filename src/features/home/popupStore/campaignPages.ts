const PAGE_SIZE = 30;

interface Listed {
  id: string;
  /** Milliseconds. */
  createdAt?: unknown;
}

/** Each item once: pages may overlap when the campaign changes meanwhile. */
function uniqueItems<Item extends Listed>(pages: readonly (readonly Item[])[]): Item[] {
  return [...new Map(pages.flat().map((item) => [item.id, item])).values()];
}

/** The time before which the next page begins. The list ends with a short first page, or with one that brings nothing new. */
export function nextFromAt(pages: readonly (readonly Listed[])[]): number | undefined {
  const last = pages.at(-1)?.at(-1);
  const isShort = pages.length === 1 && (pages[0]?.length ?? 0) < PAGE_SIZE;
  const bringsNothing = pages.length > 1 && uniqueItems(pages).length === uniqueItems(pages.slice(0, -1)).length;
  return last && !isShort && !bringsNothing ? Number(last.createdAt) - 1 : undefined;
}
