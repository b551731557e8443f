import { type AsyncThunk, createAsyncThunk, type Reducer } from "@reduxjs/toolkit";
import type { SearchItemResult } from "@/api/protocol/records/itemSearch";
import type { StringValue } from "@/api/protocol/records/values";
import { EnumThunkApiStatus, NO_RESULT } from "./apiStatus";

type Page = { items: unknown[]; nextToken?: StringValue };

/** A list that the server hands out page by page. */
export type PagedItemListState<P extends Page> = {
  status: EnumThunkApiStatus;
  data: P;
  error: string | null;
  /** No further page may be asked for. */
  limit: boolean;
  /** The load whose answer the list waits for, or last took. Whatever else answers is late. */
  awaited: string | null;
};

export function emptyList<P extends Page>(data: P): PagedItemListState<P> {
  return { status: EnumThunkApiStatus.Pending, data, error: null, limit: false, awaited: null };
}

/** A list of the shop's items, with nothing loaded yet. */
export const emptyItemList = emptyList<SearchItemResult>({ items: [], itemTotalCount: 0 });

/** Empties a list. A first page that is still under way fills it again; a further page no longer has a place. */
export function clearList({ status, awaited }: PagedItemListState<SearchItemResult>) {
  return { ...emptyItemList, awaited: status === "Pending" ? awaited : null };
}

type PageLoadConfig = { state: { [slice: string]: unknown }; rejectValue: "late" };
type PageLoad<P, Arg> = AsyncThunk<P | undefined, Arg, PageLoadConfig>;

type PageLoadOptions<P, Arg> = {
  type: string;
  /** The name of the list's slice. */
  list: string;
  /** The name of the slice that holds the list's request. Once that has changed, an answer to the old one is late. */
  request?: string;
  ask: (arg: Arg) => Promise<P | undefined>;
};

/**
 * Loads one page. A late answer, be it a page or a failure, ends as a rejection with the value "late", which no slice
 * takes notice of.
 */
export function pageLoad<P, Arg>({ type, list, request = "", ask }: PageLoadOptions<P, Arg>): PageLoad<P, Arg> {
  return createAsyncThunk<P | undefined, Arg, PageLoadConfig>(
    type,
    async (arg, { getState, requestId, rejectWithValue }) => {
      const asked = getState()[request];
      const isLate = () => !awaits(getState()[list], requestId) || getState()[request] !== asked;
      try {
        const page = await ask(arg);
        return isLate() ? rejectWithValue("late") : page;
      } catch (error) {
        if (isLate()) return rejectWithValue("late");
        throw error;
      }
    },
  );
}

function awaits(list: unknown, requestId: string) {
  return list instanceof Object && "awaited" in list && list.awaited === requestId;
}

type PageStages<P, Arg> = {
  first: PageLoad<P, Arg>;
  next?: PageLoad<P, Arg>;
  /** Whether a page is the last one; by default the one without a token. */
  isLast?: (page: P, held: P) => boolean;
};

/** Adds to a list's own actions what every paged list does while its pages load. */
export function withPages<P extends Page, Arg>(
  own: Reducer<PagedItemListState<P>>,
  { first, next, isLast = (page) => !page.nextToken }: PageStages<P, Arg>,
): Reducer<PagedItemListState<P>> {
  const initial = own(undefined, { type: "" });

  return (before, action) => {
    const state = own(before, action);

    if (first.pending.match(action)) return { ...initial, awaited: action.meta.requestId };
    if (first.rejected.match(action)) {
      return action.payload === "late" ? state : { ...state, ...failure(action.error.message), data: initial.data };
    }
    if (first.fulfilled.match(action)) {
      const page = action.payload;
      if (!page) return { ...state, ...failure(NO_RESULT), data: initial.data };
      return { ...state, status: "Fulfilled", error: null, data: page, limit: isLast(page, initial.data) };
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
      const items = [...state.data.items, ...page.items];
      const data = { ...state.data, items, nextToken: page.nextToken };
      return { ...state, status: "Fulfilled", data, limit: isLast(page, state.data) };
    }

    return state;
  };
}

function failure(message: string | undefined) {
  return { status: EnumThunkApiStatus.Rejected, error: message ?? "", limit: true };
}
