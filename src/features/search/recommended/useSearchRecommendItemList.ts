/*
 * Prepares a recommendation list for display on any screen that has one. The caller passes the
 * list and its request, and the hook derives the loading flag, the referral for events and whether
 * the grid needs space above it. It also reads the search's own result list from the store, and
 * clears stored recommendations for one particular screen.
 */
import { useEffect } from "react";
import type { EventProperties } from "@/analytics/logEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import type { DiscoverySearchItemsRequest } from "@/api/protocol/discovery";
import type { SearchItemResult } from "@/api/protocol/records/itemSearch";
import { EnumScreenNames, type ScreenName } from "@/config/screenNames";
import type { PagedItemListState } from "@/state/slices/pagedList";
import { clearSearchMyLikeRecommendItemList } from "@/state/slices/recommendItemLists";
import { selectSearchItemList, useAppDispatch, useAppSelector } from "@/state/store";

export interface RecommendationProps {
  list: PagedItemListState<SearchItemResult>;
  /** The search that the recommendations belong to. */
  request: DiscoverySearchItemsRequest;
  /** The screen that events report. Default: the search. */
  amplitudeReferral?: EventProperties["screen"];
}

const itemList = selectSearchItemList();

/** Shared by all screens with recommended items. */
export function useSearchRecommendItemList({
  list,
  request,
  currentScreen,
  ...props
}: RecommendationProps & { currentScreen: ScreenName }) {
  const dispatch = useAppDispatch();
  // Looks at the search results in the store, not at the `list` that was passed in. An empty
  // result list leaves nothing above to keep a distance from.
  const hasResultsAbove = useAppSelector((state) => itemList(state).limit && itemList(state).data.items.length > 0);
  const searchRecommendItemListLoading = list.status === "Pending";
  const searchRecommendItems = list.data.items;
  // The first query decides: "bag" gives the result referral, while an empty string, an empty
  // array or missing parameters give the main one.
  const searchScreen = request.params?.queries[0]
    ? EnumAmplitudeReferral.SearchResult
    : EnumAmplitudeReferral.SearchMain;
  const amplitudeReferral = props.amplitudeReferral ?? searchScreen;

  useEffect(() => {
    // Other screens get no cleanup, so leaving them does not dispatch this clear.
    if (currentScreen !== EnumScreenNames.ScreenMyLike) return;
    return () => void dispatch(clearSearchMyLikeRecommendItemList());
  }, [currentScreen, dispatch]);

  return {
    searchRecommendItems,
    searchRecommendItemListLoading,
    searchRecommendItemListLimit: list.limit,
    amplitudeReferral,
    needTopMargin: (searchRecommendItemListLoading || searchRecommendItems.length > 0) && hasResultsAbove,
  };
}
