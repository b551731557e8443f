import { createSlice, isAnyOf, type PayloadAction } from "@reduxjs/toolkit";
import { onGetDiscoveryListRecommendedItems, requireAnswer } from "@/api/gateway/client";
import type { DiscoveryListRecommendedItemsRequest } from "@/api/protocol/discovery";
import {
  type SearchItemParams,
  SearchItemParams_SearchType,
  type SearchItemResult,
} from "@/api/protocol/records/itemSearch";
import { followItem } from "@/state/search/follow";
import { defaultSearchParams } from "@/state/search/searchParams";
import { changeSearch, createFilterReducer, defaultSearchFilter, saveNextToken } from "@/state/search/searchRequest";
import { clearFilter, closeFilter } from "./filter";
import { createLoad } from "./load";
import { clearList, emptyItemList, withPages } from "./pagedList";

export async function fetchRecommendedItems(request: DiscoveryListRecommendedItemsRequest): Promise<SearchItemResult> {
  const { data } = await onGetDiscoveryListRecommendedItems(request);
  const { result } = requireAnswer(data.results[0], "discoveryListRecommendedItems");
  if (!result) throw new Error("The recommended items were answered without a result");
  return result;
}

// Below the search results

export const getRecommendationRequest = (params: SearchItemParams): DiscoveryListRecommendedItemsRequest => ({
  params: { ...params, nextToken: undefined, searchType: SearchItemParams_SearchType.RECOMMENDED_ITEM },
});

export const onSetSearchRecommendItemList = createLoad({
  type: "item-list/set-search-recommend-item-list",
  slice: "searchRecommendItemListSlice",
  fetchData: fetchRecommendedItems,
});
const searchSlice = createSlice({
  name: "searchRecommendItemListSlice",
  initialState: emptyItemList,
  reducers: {
    followSearchRecommendItemList: followItem,
    replaceSearchRecommendItems: (state, { payload }: PayloadAction<SearchItemResult>) => ({ ...state, data: payload }),
  },
});
export const { followSearchRecommendItemList, replaceSearchRecommendItems } = searchSlice.actions;
export const searchRecommendItemListReducer = withPages(searchSlice.reducer, { first: onSetSearchRecommendItemList });

// Below the liked items

export const onSetSearchMyLikeRecommendItemList = createLoad({
  type: "item-list/set-search-my-like-recommend-item-list",
  slice: "searchMyLikeRecommendItemListSlice",
  fetchData: fetchRecommendedItems,
});
export const onGetMoreSearchMyLikeRecommendItemList = createLoad({
  type: "item-list/get-more-search-my-like-recommend-item-list",
  slice: "searchMyLikeRecommendItemListSlice",
  fetchData: fetchRecommendedItems,
});
const myLikeSlice = createSlice({
  name: "searchMyLikeRecommendItemListSlice",
  initialState: emptyItemList,
  reducers: { followSearchMyLikeRecommendItemList: followItem, clearSearchMyLikeRecommendItemList: clearList },
});
export const { followSearchMyLikeRecommendItemList, clearSearchMyLikeRecommendItemList } = myLikeSlice.actions;
export const searchMyLikeRecommendItemListReducer = withPages(myLikeSlice.reducer, {
  first: onSetSearchMyLikeRecommendItemList,
  next: onGetMoreSearchMyLikeRecommendItemList,
});

const initialState: { params: SearchItemParams } = { params: defaultSearchParams };

/** The request for the recommendations below the liked items. */
export const searchMyLikeItemListRequestSlice = createSlice({
  name: "searchMyLikeItemListRequestSlice",
  initialState,
  reducers: {},
  extraReducers: (builder) => {
    builder
      .addCase(closeFilter, createFilterReducer("myLike"))
      .addCase(clearFilter, (state, { payload }) => {
        if (payload?.filterType !== "myLike") return;
        const { designerIds } = state.params;
        state.params = changeSearch(state.params, { ...defaultSearchFilter, designerIds });
      })
      .addMatcher(
        isAnyOf(onSetSearchMyLikeRecommendItemList.fulfilled, onGetMoreSearchMyLikeRecommendItemList.fulfilled),
        saveNextToken,
      );
  },
});
