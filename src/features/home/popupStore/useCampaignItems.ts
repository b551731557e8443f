import { useInfiniteQuery } from "@tanstack/react-query";
import { useMemo } from "react";
import graphqlClient from "@/api/graphql/client";
import { GET_CAMPAIGN_ITEMS } from "@/api/graphql/documents/campaign";
import { nextFromAt, uniqueItems } from "@/features/home/popupStore/campaignPages";
import type { ItemEntity } from "@/features/items/opening/itemEntity";
import { queryKeys } from "@/state/serverLists/queryKeys";
import { GLOBAL_FROM_AT } from "@/ui/format/time";

type Page = readonly ItemEntity[];

async function fetchPage(campaignId: string, fromAt: number): Promise<Page> {
  const { data } = await graphqlClient.query({
    query: GET_CAMPAIGN_ITEMS,
    variables: { listItemsInCampaign: { campaignId, fromAt } },
    fetchPolicy: "network-only",
  });
  return data?.userListItemsInCampaign ?? [];
}

/** A campaign's items, the newest first. */
export function useCampaignItems(campaignId: string) {
  const query = useInfiniteQuery({
    queryKey: queryKeys.products.searchProducts({ campaignId }),
    queryFn: ({ pageParam }) => fetchPage(campaignId, pageParam),
    initialPageParam: GLOBAL_FROM_AT,
    getNextPageParam: (_page, pages) => nextFromAt(pages),
    staleTime: Number.POSITIVE_INFINITY,
    gcTime: 0,
  });
  const items = useMemo(() => uniqueItems(query.data?.pages ?? []), [query.data]);

  return {
    items,
    isLoading: query.isPending,
    isLoadingMore: query.isFetchingNextPage,
    hasFailed: query.isError && items.length === 0,
    retry: query.refetch,
    loadMore: () => {
      if (query.hasNextPage && !query.isFetchingNextPage) void query.fetchNextPage();
    },
  };
}
