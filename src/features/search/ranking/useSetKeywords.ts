import { useEffect } from "react";
import { DiscoveryListSortFilterRequest_DisplayType } from "@/api/protocol/discovery";
import {
  onSetDiscoveryListPopularKeywordRank,
  onSetSearchRecommendationKeywords,
} from "@/state/slices/searchCatalogue";
import { useAppDispatch } from "@/state/store";

const ranked = { displayType: DiscoveryListSortFilterRequest_DisplayType.SEARCH_ITEM };

/** Asks for the ranking each time that the screen opens. */
export function useSetPopularKeywordRanking() {
  const dispatch = useAppDispatch();
  useEffect(() => void dispatch(onSetDiscoveryListPopularKeywordRank(ranked)), [dispatch]);
}

export function useSetRecommendationKeywords() {
  const dispatch = useAppDispatch();
  useEffect(() => void dispatch(onSetSearchRecommendationKeywords({})), [dispatch]);
}
