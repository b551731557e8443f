/*
 * Restores the stored recent keywords once on mount and returns the search function for the body.
 */
import { useEffect } from "react";
import { restoreRecentKeywords } from "@/features/search/keywords/recentKeywords";
import { useOnSearch } from "@/features/search/keywords/useOnSearch";

export function useScreenSearchRelated() {
  useEffect(restoreRecentKeywords, []);
  return { onSearch: useOnSearch() };
}
