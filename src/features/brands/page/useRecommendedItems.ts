import { useQuery } from "@tanstack/react-query";
import { onGetDiscoveryListRecommendedItems } from "@/api/gateway/client";
import {
  type SearchItemParams,
  SearchItemParams_OrderType,
  SearchItemParams_SearchType,
} from "@/api/protocol/records/itemSearch";
import { whileShown } from "@/state/serverLists/queryClient";
import { queryKeys } from "@/state/serverLists/queryKeys";

/** Brand, keyword, category and statuses stay; what the filter says does not count. */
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

/** What goes below a keyword's few results. One item of another brand among them discards them all. */
export function useRecommendedItems(search: SearchItemParams) {
  const params = recommendationOf(search);
  const {
    data: items = [],
    isLoading,
    refetch,
  } = useQuery({
    ...whileShown,
    queryKey: queryKeys.products.recommended(params),
    async queryFn() {
      const { data } = await onGetDiscoveryListRecommendedItems({ params });
      const found = data.results[0]?.discoveryListRecommendedItems?.result?.items ?? [];
      return found.every(({ designer }) => params.designerIds.includes(designer?.id ?? "")) ? found : [];
    },
  });
  return { items, isLoading, refetch };
}
