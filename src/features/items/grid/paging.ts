import type { SearchItemParams, SearchItemResult } from "@/api/protocol/records/itemSearch";
import { getNextCursorPageParam } from "@/state/serverLists/cursor";

/** What is laid over a search to ask for its next page; nothing at the list's end. */
export type Paging = (last: SearchItemResult, pages: SearchItemResult[]) => Partial<SearchItemParams> | undefined;

/** The same search goes on for as long as the server hands out tokens. */
export const byToken: Paging = (last) => getNextCursorPageParam(last);

/** The search goes on as the server has understood it, and ends once all that it counted is there. */
export const byEcho: Paging = (last, pages) => {
  const held = pages.reduce((count, { items }) => count + items.length, 0);
  const cursor = getNextCursorPageParam(last);
  if (!cursor || held === 0 || held >= last.itemTotalCount) return undefined;
  return { ...pages.findLast(({ params }) => params)?.params, ...cursor };
};

export const firstPageOnly: Paging = () => undefined;
