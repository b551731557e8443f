/*
 * Stacks the recent and recommended keywords, the keyword ranking and the popular brands into one
 * block.
 */
import { SearchRecentKeywords } from "@/features/search/keywords/SearchRecentKeywords";
import { SearchRecommendationsKeywords } from "@/features/search/keywords/SearchRecommendationsKeywords";
import type { OnSearch } from "@/features/search/keywords/useOnSearch";
import { SearchMostPopularBrands } from "@/features/search/ranking/SearchMostPopularBrands";
import { SearchPopularKeywordRankingList } from "@/features/search/ranking/SearchPopularKeywordRankingList";

/** Shown while the search field is empty. */
export function SearchInitial({ onSearch }: { onSearch: OnSearch }) {
  // The first two rows render nothing when they have no keywords. Only they receive onSearch, as a
  // ranking item gets its own from useOnSearch.
  return (
    <>
      <SearchRecentKeywords onSearch={onSearch} />
      <SearchRecommendationsKeywords onSearch={onSearch} />
      <SearchPopularKeywordRankingList />
      <SearchMostPopularBrands />
    </>
  );
}
