import type { SearchItemParams, SearchItemResult } from "@/api/protocol/records/itemSearch";
import { getNextCursorPageParam } from "@/state/serverLists/cursor";

/** Returns the parameters that change for the next page, or undefined after the last page. */
export type Paging = (last: SearchItemResult, pages: SearchItemResult[]) => Partial<SearchItemParams> | undefined;

/** Continues for as long as the server returns tokens. */
export const byToken: Paging = (last) => getNextCursorPageParam(last);

/** Continues with the parameters that the server returned, until all `itemTotalCount` items are loaded. */
export const byReturnedParams: Paging = (last, pages) => {
  const loadedCount = pages.reduce((count, { items }) => count + items.length, 0);
  const cursor = getNextCursorPageParam(last);
  if (!cursor || loadedCount === 0 || loadedCount >= last.itemTotalCount) return undefined;
  return { ...pages.findLast(({ params }) => params)?.params, ...cursor };
};

export const firstPageOnly: Paging = () => undefined;
