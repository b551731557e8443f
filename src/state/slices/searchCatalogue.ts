import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import { onGetApiData, requireAnswer } from "@/api/gateway/client";
import {
  type DiscoveryListCategoriesRequest,
  DiscoveryListCategoriesRequest_UsageType,
  type DiscoveryListCategoriesResult,
  type DiscoveryListKeywordRecommendationsRequest,
  type DiscoveryListKeywordRecommendationsResult,
  type DiscoveryListLineupsRequest,
  type DiscoveryListLineupsResult,
  type DiscoveryListPopularKeywordRankRequest,
  type DiscoveryListPopularKeywordRankResult,
} from "@/api/protocol/discovery";
import { createLoad, type LoadedState, notLoaded, withLoad } from "./load";

// Categories

function onGetDiscoveryListCategories(discoveryListCategories: DiscoveryListCategoriesRequest) {
  return onGetApiData([{ discoveryListCategories }]);
}

export const onSetSearchCategoryList = createLoad({
  type: "category-list/set-search-category-list",
  slice: "searchCategoryListSlice",
  fetchData: async () => {
    const usageType = DiscoveryListCategoriesRequest_UsageType.ITEM_SEARCH_FILTER;
    const { data } = await onGetDiscoveryListCategories({ usageType });
    return requireAnswer(data.results[0], "discoveryListCategories");
  },
});
const categoryList = createSlice({
  name: "searchCategoryListSlice",
  initialState: notLoaded<DiscoveryListCategoriesResult>({ categories: [] }),
  reducers: {},
});
export const searchCategoryListReducer = withLoad(categoryList.reducer, onSetSearchCategoryList);

// Lineups of the selected brands and categories

function onGetDiscoveryListLineups(discoveryListLineups: DiscoveryListLineupsRequest) {
  return onGetApiData([{ discoveryListLineups }]);
}

export const onSetSearchLineupList = createLoad({
  type: "lineup-list/set-search-lineup-list",
  slice: "searchLineupListSlice",
  fetchData: async (request: DiscoveryListLineupsRequest) => {
    const { data } = await onGetDiscoveryListLineups(request);
    return requireAnswer(data.results[0], "discoveryListLineups");
  },
});
const lineupList = createSlice({
  name: "searchLineupListSlice",
  initialState: notLoaded<DiscoveryListLineupsResult | null>(null),
  reducers: {},
});
export const searchLineupListReducer = withLoad(lineupList.reducer, onSetSearchLineupList, {
  keepDataWhileLoading: true,
});

// Ranking of popular keywords

function onGetDiscoveryListPopularKeywordRank(discoveryListPopularKeywordRank: DiscoveryListPopularKeywordRankRequest) {
  return onGetApiData([{ discoveryListPopularKeywordRank }]);
}

export const onSetDiscoveryListPopularKeywordRank = createLoad({
  type: "popular-keyword-list/set-discovery-list-popular-keyword-rank",
  slice: "searchPopularKeywordRankSlice",
  fetchData: async (request: DiscoveryListPopularKeywordRankRequest) => {
    const { data } = await onGetDiscoveryListPopularKeywordRank(request);
    return requireAnswer(data.results[0], "discoveryListPopularKeywordRank");
  },
});

type Ranking = DiscoveryListPopularKeywordRankResult;
type PopularKeywordRankState = LoadedState<Ranking | null> & {
  /** The indexes that changed with the last load. */
  updatedDataIndex: number[];
};

const popularKeywordRank = createSlice({
  name: "searchPopularKeywordRankSlice",
  initialState: (): PopularKeywordRankState => ({ ...notLoaded(null), updatedDataIndex: [] }),
  reducers: {
    clearUpdatedDataIndex(state) {
      state.updatedDataIndex = [];
    },
  },
  extraReducers: (builder) => {
    builder.addCase(onSetDiscoveryListPopularKeywordRank.fulfilled, (state, { payload }) => {
      state.updatedDataIndex = state.data ? getChangedIndexes(state.data, payload) : [];
    });
  },
});
export const { clearUpdatedDataIndex } = popularKeywordRank.actions;
export const searchPopularKeywordRankReducer = withLoad(
  popularKeywordRank.reducer,
  onSetDiscoveryListPopularKeywordRank,
  { keepFulfilledStatus: true },
);

function getChangedIndexes({ keywordRanks: before }: Ranking, { keywordRanks: after }: Ranking) {
  const longer = before.length > after.length ? before : after;
  return [...longer.keys()].filter((index) => JSON.stringify(before[index]) !== JSON.stringify(after[index]));
}

// Recommended keywords

function onGetDiscoveryListKeywordRecommentations(
  discoveryListKeywordRecommendations: DiscoveryListKeywordRecommendationsRequest,
) {
  return onGetApiData([{ discoveryListKeywordRecommendations }]);
}

export const onSetSearchRecommendationKeywords = createLoad({
  type: "recommendation-keywords/set-search-recommendation-keywords",
  slice: "searchRecommendationKeywordsSlice",
  fetchData: async (request: DiscoveryListKeywordRecommendationsRequest) => {
    const { data } = await onGetDiscoveryListKeywordRecommentations(request);
    return requireAnswer(data.results[0], "discoveryListKeywordRecommendations");
  },
});
const recommendationKeywords = createSlice({
  name: "searchRecommendationKeywordsSlice",
  initialState: notLoaded<DiscoveryListKeywordRecommendationsResult | null>(null),
  reducers: {},
});
export const searchRecommendationKeywordsReducer = withLoad(
  recommendationKeywords.reducer,
  onSetSearchRecommendationKeywords,
  { keepFulfilledStatus: true },
);

// Recent keywords of the user

const noKeywords: { value: string[] } = { value: [] };

export const searchRecentKeywordsSlice = createSlice({
  name: "searchRecentKeywordsSlice",
  initialState: noKeywords,
  reducers: {
    setSearchRecentKeywords: (_, { payload }: PayloadAction<string[]>) => ({ value: payload }),
    clearSearchRecentKeywords: () => noKeywords,
  },
});
export const { setSearchRecentKeywords, clearSearchRecentKeywords } = searchRecentKeywordsSlice.actions;
