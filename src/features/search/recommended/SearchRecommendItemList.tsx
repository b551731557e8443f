/*
 * Connects the recommendation state to the grid that shows it below the search results. The shared
 * hook turns the list and request into items, a loading flag, a margin flag and a referral, and
 * this component adds the retry.
 */
import { RecommendedGrid } from "@/features/items/grid/RecommendedGrid";
import { reloadFailedRecommendations } from "@/features/search/recommended/loadRecommendations";
import {
  type RecommendationProps,
  useSearchRecommendItemList,
} from "@/features/search/recommended/useSearchRecommendItemList";
import { selectSearchItemList, useAppSelector } from "@/state/store";

const itemList = selectSearchItemList();

/** Recommended items below the last result. */
export function SearchRecommendItemList(props: RecommendationProps) {
  const { searchRecommendItems, searchRecommendItemListLoading, needTopMargin, amplitudeReferral } =
    useSearchRecommendItemList({ ...props, currentScreen: "SearchScreen" });
  // A failed search has a notice of its own.
  const hasSearchFailed = useAppSelector((state) => itemList(state).status === "Rejected");
  // Retry is offered only if the recommendations failed on their own. If both lists are rejected
  // this is false, and the grid gets no retry handler.
  const hasFailed = props.list.status === "Rejected" && !hasSearchFailed;

  return (
    <RecommendedGrid
      items={searchRecommendItems}
      isLoading={searchRecommendItemListLoading}
      onRetry={hasFailed ? reloadFailedRecommendations : undefined}
      isApart={needTopMargin}
      amplitudeReferral={amplitudeReferral}
    />
  );
}
