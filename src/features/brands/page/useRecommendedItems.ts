import { useQuery } from "@tanstack/react-query";
import {
  type SearchItemParams,
  SearchItemParams_OrderType,
  SearchItemParams_SearchType,
} from "@/api/protocol/records/itemSearch";
import { uncachedQueryOptions } from "@/state/serverLists/queryClient";
import { queryKeys } from "@/state/serverLists/queryKeys";
import { fetchRecommendedItems } from "@/state/slices/recommendItemLists";

/** Keeps brand, keyword, category and statuses, but ignores the filter. */
function recommendationOf(params: SearchItemParams): SearchItemParams {
  return {
    ...params,
    conditions: [],
    transactionTypes: [],
    minPriceAmount: undefined,
    maxPriceAmount: undefined,
    searchType: SearchItemParams_SearchType.RECOMMENDED_ITEM,
    orderType: SearchItemParams_OrderType.VIEW_COUNT,
    orderDesc: true,
    limit: { value: 100 },
  };
}

/** Recommendations for a keyword with few results. Empty if any of them is of another brand. */
export function useRecommendedItems(search: SearchItemParams) {
  const params = recommendationOf(search);
  const {
    data: items = [],
    isLoading,
    isError,
    refetch,
  } = useQuery({
    ...uncachedQueryOptions,
    queryKey: queryKeys.products.recommended(params),
    async queryFn() {
      const { items: found } = await fetchRecommendedItems({ params });
      return found.every(({ designer }) => params.designerIds.includes(designer?.id ?? "")) ? found : [];
    },
  });
  return { items, isLoading, onRetry: isError ? refetch : undefined, refetch };
}
