import type { Reducer } from "@reduxjs/toolkit";
import type { SearchItemResult } from "@/api/protocol/records/itemSearch";
import type { StringValue } from "@/api/protocol/records/values";
import { EnumThunkApiStatus } from "./apiStatus";
import { type Load, type LoadedState, notLoaded } from "./load";

type Page = { items: unknown[]; nextToken?: StringValue };

/** A list that is loaded page by page. */
export type PagedItemListState<P extends Page> = LoadedState<P> & {
  /** True when no further page can be loaded. */
  limit: boolean;
};

export function emptyList<P extends Page>(data: P): PagedItemListState<P> {
  return { ...notLoaded(data), limit: false };
}

export const emptyItemList = emptyList<SearchItemResult>({ items: [], itemTotalCount: 0 });

/** Empties the list. A first page that is still loading fills it again, but a further page is ignored. */
export function clearList({ status, latestRequestId }: PagedItemListState<SearchItemResult>) {
  return { ...emptyItemList, latestRequestId: status === "Pending" ? latestRequestId : null };
}

/** False after the last page and during a request. */
export function canLoadMore({ status, limit }: Pick<PagedItemListState<Page>, "status" | "limit">): boolean {
  return !limit && (status === "Fulfilled" || status === "Rejected");
}

export function hasNextPageFailed(list: Pick<PagedItemListState<Page>, "status" | "limit">): boolean {
  return list.status === "Rejected" && canLoadMore(list);
}

/** True when the list's count came from the server. It stays known when only a later page has failed. */
export function isCountKnown({ status, data }: Pick<PagedItemListState<Page>, "status" | "data">): boolean {
  return status !== "Pending" && (status !== "Rejected" || data.items.length > 0);
}

type PageLoads<P extends Page> = {
  first: Load<P>;
  next?: Load<P>;
  append?: (items: P["items"], page: P["items"]) => P["items"];
  /** By default, a page without a token is the last one. */
  isLast?: (page: P, previous: P) => boolean;
};

/** Adds the loading of pages to a list's reducer. */
export function withPages<P extends Page>(
  reducer: Reducer<PagedItemListState<P>>,
  { first, next, append = (items, page) => [...items, ...page], isLast = (page) => !page.nextToken }: PageLoads<P>,
): Reducer<PagedItemListState<P>> {
  const initialState = reducer(undefined, { type: "" });

  return (previous, action) => {
    const state = reducer(previous, action);

    if (first.pending.match(action)) return { ...initialState, latestRequestId: action.meta.requestId };
    if (first.rejected.match(action)) {
      return action.payload === "late"
        ? state
        : { ...state, ...failed(action.error.message), data: initialState.data, limit: true };
    }
    if (first.fulfilled.match(action)) {
      const page = action.payload;
      return { ...state, status: "Fulfilled", error: null, data: page, limit: isLast(page, initialState.data) };
    }

    if (next?.pending.match(action)) {
      const isFirstLoading = state.status === "Pending";
      return isFirstLoading ? state : { ...state, status: "MoreLoading", latestRequestId: action.meta.requestId };
    }
    if (next?.rejected.match(action)) {
      return action.payload === "late" ? state : { ...state, ...failed(action.error.message) };
    }
    if (next?.fulfilled.match(action)) {
      const page = action.payload;
      const items = append(state.data.items, page.items);
      const data = { ...state.data, items, nextToken: page.nextToken };
      return { ...state, status: "Fulfilled", error: null, data, limit: isLast(page, state.data) };
    }

    return state;
  };
}

function failed(message = "") {
  return { status: EnumThunkApiStatus.Rejected, error: message };
}
