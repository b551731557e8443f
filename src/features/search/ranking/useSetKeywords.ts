/*
 * Two hooks that load keyword data into the store when a component mounts, one for the popular
 * ranking and one for the recommendations. They return no data, so components read the results
 * from the store.
 */
import { useEffect } from "react";
import { DiscoveryListSortFilterRequest_DisplayType } from "@/api/protocol/discovery";
import { loadUntilDone } from "@/api/recovery";
import {
  onSetDiscoveryListPopularKeywordRank,
  onSetSearchRecommendationKeywords,
} from "@/state/slices/searchCatalogue";
import { useAppDispatch } from "@/state/store";

const rankingRequest = { displayType: DiscoveryListSortFilterRequest_DisplayType.SEARCH_ITEM };

export function useSetPopularKeywordRanking() {
  const dispatch = useAppDispatch();
  // `unwrap` turns a failed dispatch into a rejected promise. Without it the promise would resolve
  // even after a failure, and the loader could not tell. Its return value becomes the effect's
  // cleanup.
  useEffect(
    () => loadUntilDone(() => dispatch(onSetDiscoveryListPopularKeywordRank(rankingRequest)).unwrap()),
    [dispatch],
  );
}

export function useSetRecommendationKeywords() {
  const dispatch = useAppDispatch();
  useEffect(() => loadUntilDone(() => dispatch(onSetSearchRecommendationKeywords({})).unwrap()), [dispatch]);
}
