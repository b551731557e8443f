import { createSlice, isAnyOf, type PayloadAction } from "@reduxjs/toolkit";
import type { SearchItemParams } from "@/api/protocol/records/itemSearch";
import { followItem } from "@/state/search/follow";
import { defaultSearchParams } from "@/state/search/searchParams";
import { changed, defaultSearchFilter, takeFilter, takeToken } from "@/state/search/searchRequest";
import { clearFilter, closeFilter } from "./filter";
import { createLoad } from "./load";
import { clearList, emptyItemList, withPages } from "./pagedList";
import { searchItems } from "./searchItemList";

const source = {
  slice: "searchBrandEndItemListSlice",
  request: "searchBrandEndItemListRequestSlice",
  ask: searchItems,
};
export const onSetSearchBrandEndItemList = createLoad({ type: "item-list/set-search-brand-end-item-list", ...source });
export const onGetMoreSearchBrandEndItemList = createLoad({
  type: "item-list/get-more-search-brand-end-item-list",
  ...source,
});

const listSlice = createSlice({
  name: "searchBrandEndItemListSlice",
  initialState: emptyItemList,
  reducers: { followSearchBrandEndItemList: followItem, clearSearchBrandEndItemList: clearList },
});
export const { followSearchBrandEndItemList, clearSearchBrandEndItemList } = listSlice.actions;
export const searchBrandEndItemListReducer = withPages(listSlice.reducer, {
  first: onSetSearchBrandEndItemList,
  next: onGetMoreSearchBrandEndItemList,
});

const initialState: { params: SearchItemParams } = { params: { ...defaultSearchParams, limit: { value: 21 } } };

export const searchBrandEndItemListRequestSlice = createSlice({
  name: "searchBrandEndItemListRequestSlice",
  initialState,
  reducers: {
    initSearchBrandEndItemListRequest(state, { payload }: PayloadAction<{ designerId: string }>) {
      if (payload.designerId) state.params.designerIds = [payload.designerId];
    },
    setSearchBrandEndItemListRequestFilter(state, { payload }: PayloadAction<Partial<SearchItemParams>>) {
      state.params = changed(state.params, payload);
    },
    setSearchBrandEndItemListRequestQueriesAndCategories(
      state,
      { payload }: PayloadAction<{ params?: Pick<SearchItemParams, "queries" | "categoryIds"> }>,
    ) {
      if (!payload.params) return;
      const { queries, categoryIds } = payload.params;
      state.params = changed(state.params, {
        queries: queries[0] ? queries : [],
        categoryIds: categoryIds[0] ? categoryIds : [],
      });
    },
    refreshSearchBrandEndItemListRequest(state) {
      state.params = changed(state.params, {});
    },
    clearAllSearchBrandEndItemListRequest: () => initialState,
  },
  extraReducers: (builder) => {
    builder
      .addCase(closeFilter, takeFilter("brandEnd"))
      .addCase(clearFilter, (state, { payload }) => {
        if (payload?.filterType !== "brandEnd") return;
        const { designerIds } = state.params;
        state.params = changed(state.params, { ...defaultSearchFilter, designerIds });
      })
      .addMatcher(isAnyOf(onSetSearchBrandEndItemList.fulfilled, onGetMoreSearchBrandEndItemList.fulfilled), takeToken);
  },
});

export const {
  initSearchBrandEndItemListRequest,
  setSearchBrandEndItemListRequestFilter,
  setSearchBrandEndItemListRequestQueriesAndCategories,
  refreshSearchBrandEndItemListRequest,
  clearAllSearchBrandEndItemListRequest,
} = searchBrandEndItemListRequestSlice.actions;
