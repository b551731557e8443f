import { combineReducers, configureStore, createNextState, type Reducer } from "@reduxjs/toolkit";
import { useSyncExternalStore } from "react";
import { useDispatch, useStore } from "react-redux";
import { appConfig } from "@/config/appConfig";
import { onSignOut } from "@/session/signOut";
import { attendanceCampaignReducer, noAttendanceCampaign } from "./slices/attendanceCampaign";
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
import { userSignedOut } from "./slices/userSignedOut";
import { viewColumnSlice } from "./slices/viewColumn";

export { EnumThunkApiStatus } from "./slices/apiStatus";

function resetOnSignOut<State>(reducer: Reducer<State>): Reducer<State> {
  return (state, action) => reducer(userSignedOut.match(action) ? undefined : state, action);
}

/** Resets every `isFollowed`, because item lists stay loaded after a sign-out. */
function clearFollowFlags(value: unknown) {
  if (!(value instanceof Object)) return;
  if ("isFollowed" in value) value.isFollowed = false;
  else for (const member of Object.values(value)) clearFollowFlags(member);
}

const slices = combineReducers({
  mySellingItemListSlice: resetOnSignOut(mySellingItemListReducer),
  myBuyingItemListSlice: resetOnSignOut(myBuyingItemListReducer),
  myBuyingSellingCountSlice: resetOnSignOut(myBuyingSellingCountReducer),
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
  currentFollowItemIdsSlice: resetOnSignOut(currentFollowItemIdsSlice.reducer),
  stackParamsSlice: stackParamsSlice.reducer,
  homeMenuHighlightsSlice: homeMenuHighlightsSlice.reducer,
  splashScreenControllerSlice: splashScreenControllerSlice.reducer,
  filterOptionsSlice: filterOptionsSlice.reducer,
  attendanceCampaignSlice: attendanceCampaignReducer,
  searchPopularKeywordRankSlice: searchPopularKeywordRankReducer,
  homePagerViewSlice: homePagerViewSlice.reducer,
  searchRecentlyViewItemSlice: resetOnSignOut(searchRecentlyViewItemReducer),
  searchRecommendationKeywordsSlice: searchRecommendationKeywordsReducer,
  viewColumnSlice: viewColumnSlice.reducer,
});

const reducer: typeof slices = (state, action) =>
  slices(userSignedOut.match(action) ? createNextState(state, clearFollowFlags) : state, action);

export const store = configureStore({
  reducer,
  middleware: (getDefaultMiddleware) => getDefaultMiddleware({ serializableCheck: false }),
  devTools: appConfig.IS_DEVELOPMENT,
});

onSignOut(() => store.dispatch(userSignedOut()));

export type RootState = ReturnType<typeof store.getState>;
export const useAppDispatch = useDispatch.withTypes<typeof store.dispatch>();

/**
 * Replaces react-redux's `useSelector`, which keeps an earlier state in memory for each inline selector, including long
 * lists that have been replaced. The selector must return the same object for the same state.
 */
export function useAppSelector<Selected>(select: (state: RootState) => Selected): Selected {
  const { subscribe, getState } = useStore<RootState>();
  return useSyncExternalStore(subscribe, () => select(getState()));
}

/** Returns the factory of a selector that returns the whole slice. */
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
export const selectAttendanceCampaign = (id: string) => (state: RootState) =>
  state.attendanceCampaignSlice[id] ?? noAttendanceCampaign;
export const selectSearchPopularKeywordRank = selectorOf("searchPopularKeywordRankSlice");
export const selectHomePagerView = selectorOf("homePagerViewSlice");
export const selectSearchRecentlyViewItem = selectorOf("searchRecentlyViewItemSlice");
export const selectSearchRecommendationKeywords = selectorOf("searchRecommendationKeywordsSlice");
export const selectViewColumn = selectorOf("viewColumnSlice");
