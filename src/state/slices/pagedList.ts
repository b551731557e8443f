import type { Reducer } from "@reduxjs/toolkit";
import type { SearchItemResult } from "@/api/protocol/records/itemSearch";
import type { StringValue } from "@/api/protocol/records/values";
import { EnumThunkApiStatus } from "./apiStatus";
import { type Load, type LoadedState, notLoaded } from "./load";

type Page = { items: unknown[]; nextToken?: StringValue };

/** A list that the server hands out page by page. */
export type PagedItemListState<P extends Page> = LoadedState<P> & {
  /** No further page may be asked for. */
  limit: boolean;
};

export function emptyList<P extends Page>(data: P): PagedItemListState<P> {
  return { ...notLoaded(data), limit: false };
}

/** A list of the shop's items, with nothing loaded yet. */
export const emptyItemList = emptyList<SearchItemResult>({ items: [], itemTotalCount: 0 });

/** Empties a list. A first page that is still under way fills it again; a further page no longer has a place. */
export function clearList({ status, awaited }: PagedItemListState<SearchItemResult>) {
  return { ...emptyItemList, awaited: status === "Pending" ? awaited : null };
}

/** Whether a list's count is the server's word. A failed first page leaves none, and a failed later one the count that was there. */
export function isCountKnown({ status, data }: Pick<PagedItemListState<Page>, "status" | "data">): boolean {
  return status !== "Pending" && (status !== "Rejected" || data.items.length > 0);
}

type PageLoads<P extends Page> = {
  first: Load<P>;
  next?: Load<P>;
  /** The items of a list with a further page; by default simply one after the other. */
  append?: (held: P["items"], page: P["items"]) => P["items"];
  /** Whether a page is the last one; by default the one without a token. */
  isLast?: (page: P, held: P) => boolean;
};

/** Adds to a list's own actions what happens while its pages load. */
export function withPages<P extends Page>(
  own: Reducer<PagedItemListState<P>>,
  { first, next, append = (held, page) => [...held, ...page], isLast = (page) => !page.nextToken }: PageLoads<P>,
): Reducer<PagedItemListState<P>> {
  const empty = own(undefined, { type: "" });

  return (before, action) => {
    const state = own(before, action);

    if (first.pending.match(action)) return { ...empty, awaited: action.meta.requestId };
    if (first.rejected.match(action)) {
      return action.payload === "late" ? state : { ...state, ...failure(action.error.message), data: empty.data };
    }
    if (first.fulfilled.match(action)) {
      const page = action.payload;
      if (!page) return { ...state, ...failure(NO_RESULT), data: empty.data };
      return { ...state, status: "Fulfilled", error: null, data: page, limit: isLast(page, empty.data) };
    }

    if (next?.pending.match(action)) {
      const isFirstLoading = state.status === "Pending";
      return isFirstLoading ? state : { ...state, status: "MoreLoading", awaited: action.meta.requestId };
    }
    if (next?.rejected.match(action)) {
      return action.payload === "late" ? state : { ...state, ...failure(action.error.message) };
    }
    if (next?.fulfilled.match(action)) {
      const page = action.payload;
      if (!page) return { ...state, ...failure(NO_RESULT) };
      const items = append(state.data.items, page.items);
      const data = { ...state.data, items, nextToken: page.nextToken };
      return { ...state, status: "Fulfilled", data, limit: isLast(page, state.data) };
    }

    return state;
  };
}

/** The gateway answered, but not with what was asked for. */
const NO_RESULT = "something wrong";

function failure(message: string | undefined) {
  return { status: EnumThunkApiStatus.Rejected, error: message ?? "", limit: true };
}
