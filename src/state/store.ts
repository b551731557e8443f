import { combineReducers, configureStore, createNextState, type Reducer } from "@reduxjs/toolkit";
import { useSyncExternalStore } from "react";
import { useDispatch, useStore } from "react-redux";
import { appConfig } from "@/config/appConfig";
import { onSignOut } from "@/session/signOut";
import { attendanceCampaignReducer } from "./slices/attendanceCampaign";
import { designerListReducer } from "./slices/designerList";
import { filterSlice } from "./slices/filter";
import { discoveryListDecksReducer } from "./slices/homeDecks";
import { homeMenuHighlightsSlice } from "./slices/homeMenuHighlights";
import {
  filterOptionsSlice,
  homePagerViewSlice,
  splashScreenControllerSlice,
  stackParamsSlice,
} from "./slices/interface";
import { momentImageListSlice, momentSelectedAlbumSlice } from "./slices/momentImages";
import { personLeft } from "./slices/personLeft";
import { searchRecentlyViewItemReducer } from "./slices/recentlyViewed";
import {
  searchMyLikeItemListRequestSlice,
  searchMyLikeRecommendItemListReducer,
  searchRecommendItemListReducer,
} from "./slices/recommendItemLists";
import {
  searchCategoryListReducer,
  searchLineupListReducer,
  searchPopularKeywordRankReducer,
  searchRecentKeywordsSlice,
  searchRecommendationKeywordsReducer,
} from "./slices/searchCatalogue";
import { currentFollowItemIdsSlice, searchItemListReducer, searchItemListRequestSlice } from "./slices/searchItemList";
import {
  myBuyingItemListReducer,
  myBuyingSellingCountReducer,
  mySellingItemListReducer,
} from "./slices/tradeHistories";
import { viewColumnSlice } from "./slices/viewColumn";

export { EnumThunkApiStatus } from "./slices/apiStatus";

/** A slice that starts anew when the signed-in person leaves. */
function personal<State>(reducer: Reducer<State>): Reducer<State> {
  return (state, action) => reducer(personLeft.match(action) ? undefined : state, action);
}

/** Lists of items outlive the person for whom they were loaded; that person's hearts do not. */
function forgetFollows(held: unknown) {
  if (!(held instanceof Object)) return;
  if ("isFollowed" in held) held.isFollowed = false;
  else for (const member of Object.values(held)) forgetFollows(member);
}

const slices = combineReducers({
  mySellingItemListSlice: personal(mySellingItemListReducer),
  myBuyingItemListSlice: personal(myBuyingItemListReducer),
  myBuyingSellingCountSlice: personal(myBuyingSellingCountReducer),
  searchItemListSlice: searchItemListReducer,
  searchItemListRequestSlice: searchItemListRequestSlice.reducer,
  searchMyLikeItemListRequestSlice: searchMyLikeItemListRequestSlice.reducer,
  searchRecentKeywordsSlice: searchRecentKeywordsSlice.reducer,
  momentImageListSlice: momentImageListSlice.reducer,
  momentSelectedAlbumSlice: momentSelectedAlbumSlice.reducer,
  discoveryListDecksSlice: discoveryListDecksReducer,
  searchCategoryListSlice: searchCategoryListReducer,
  searchLineupListSlice: searchLineupListReducer,
  designerListSlice: designerListReducer,
  filterSlice: filterSlice.reducer,
  searchRecommendItemListSlice: searchRecommendItemListReducer,
  searchMyLikeRecommendItemListSlice: searchMyLikeRecommendItemListReducer,
  currentFollowItemIdsSlice: personal(currentFollowItemIdsSlice.reducer),
  stackParamsSlice: stackParamsSlice.reducer,
  homeMenuHighlightsSlice: homeMenuHighlightsSlice.reducer,
  splashScreenControllerSlice: splashScreenControllerSlice.reducer,
  filterOptionsSlice: filterOptionsSlice.reducer,
  attendanceCampaignSlice: attendanceCampaignReducer,
  searchPopularKeywordRankSlice: searchPopularKeywordRankReducer,
  homePagerViewSlice: homePagerViewSlice.reducer,
  searchRecentlyViewItemSlice: personal(searchRecentlyViewItemReducer),
  searchRecommendationKeywordsSlice: searchRecommendationKeywordsReducer,
  viewColumnSlice: viewColumnSlice.reducer,
});

const reducer: typeof slices = (state, action) =>
  slices(personLeft.match(action) ? createNextState(state, forgetFollows) : state, action);

export const store = configureStore({
  reducer,
  middleware: (getDefaultMiddleware) => getDefaultMiddleware({ serializableCheck: false }),
  devTools: appConfig.IS_DEVELOPMENT,
});

onSignOut(() => store.dispatch(personLeft()));

export type RootState = ReturnType<typeof store.getState>;
export const useAppDispatch = useDispatch.withTypes<typeof store.dispatch>();

/**
 * A part of the state. The selector may be written in place, but must give the same object for the same state.
 * The library's own hook keeps the whole state of an earlier render for each such selector, and with it lists of a
 * thousand items that have been replaced since.
 */
export function useAppSelector<Selected>(select: (state: RootState) => Selected): Selected {
  const { subscribe, getState } = useStore<RootState>();
  return useSyncExternalStore(subscribe, () => select(getState()));
}

/** Makes a slice's selector factory; each selector returns the slice itself, so that a reader follows it alone. */
function selectorOf<Name extends keyof RootState>(name: Name) {
  return () => (state: RootState) => state[name];
}

export const selectMySellingItemList = selectorOf("mySellingItemListSlice");
export const selectMyBuyingItemList = selectorOf("myBuyingItemListSlice");
export const selectMyBuyingSellingCount = selectorOf("myBuyingSellingCountSlice");
export const selectSearchItemList = selectorOf("searchItemListSlice");
export const selectSearchItemListRequest = selectorOf("searchItemListRequestSlice");
export const selectSearchMyLikeItemListRequest = selectorOf("searchMyLikeItemListRequestSlice");
export const selectSearchRecentKeywords = selectorOf("searchRecentKeywordsSlice");
export const selectMomentImageList = selectorOf("momentImageListSlice");
export const selectMomentSelectedAlbum = selectorOf("momentSelectedAlbumSlice");
export const selectDiscoveryListDecks = selectorOf("discoveryListDecksSlice");
export const selectSearchCategoryList = selectorOf("searchCategoryListSlice");
export const selectSearchLineupList = selectorOf("searchLineupListSlice");
export const selectDesignerList = selectorOf("designerListSlice");
export const selectFilter = selectorOf("filterSlice");
export const selectSearchRecommendItemList = selectorOf("searchRecommendItemListSlice");
export const selectSearchMyLikeRecommendItemList = selectorOf("searchMyLikeRecommendItemListSlice");
/** @notUsedYet */
export const selectCurrentFollowItemIds = selectorOf("currentFollowItemIdsSlice");
export const selectStackParams = selectorOf("stackParamsSlice");
export const selectHomeMenuHighlights = selectorOf("homeMenuHighlightsSlice");
/** @notUsedYet */
export const selectSplashScreen = selectorOf("splashScreenControllerSlice");
export const selectFilterOptions = selectorOf("filterOptionsSlice");
export const selectAttendanceCampaign = selectorOf("attendanceCampaignSlice");
export const selectSearchPopularKeywordRank = selectorOf("searchPopularKeywordRankSlice");
export const selectHomePagerView = selectorOf("homePagerViewSlice");
export const selectSearchRecentlyViewItem = selectorOf("searchRecentlyViewItemSlice");
export const selectSearchRecommendationKeywords = selectorOf("searchRecommendationKeywordsSlice");
export const selectViewColumn = selectorOf("viewColumnSlice");
