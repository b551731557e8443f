import { RecommendedGrid } from "@/features/items/grid/RecommendedGrid";
import {
  type RecommendationProps,
  useSearchRecommendItemList,
} from "@/features/search/recommended/useSearchRecommendItemList";

/** Recommended items below the last result. */
export function SearchRecommendItemList(props: RecommendationProps) {
  const { searchRecommendItems, searchRecommendItemListLoading, needTopMargin, amplitudeReferral } =
    useSearchRecommendItemList({ ...props, currentScreen: "SearchScreen" });

  return (
    <RecommendedGrid
      items={searchRecommendItems}
      isLoading={searchRecommendItemListLoading}
      isApart={needTopMargin}
      amplitudeReferral={amplitudeReferral}
    />
  );
}
