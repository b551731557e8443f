import { useInfiniteQuery } from "@tanstack/react-query";
import { useMemo } from "react";
import graphqlClient from "@/api/graphql/client";
import { GET_CAMPAIGN_ITEMS } from "@/api/graphql/documents/campaign";
import type { ItemEntity } from "@/features/items/opening/itemEntity";
import { queryKeys } from "@/state/queryKeys";
import { GLOBAL_FROM_AT } from "@/ui/format/time";

const PAGE_SIZE = 30;

type Page = readonly ItemEntity[];

async function fetchPage(campaignId: string, fromAt: number): Promise<Page> {
  const { data } = await graphqlClient.query({
    query: GET_CAMPAIGN_ITEMS,
    variables: { listItemsInCampaign: { campaignId, fromAt } },
    fetchPolicy: "network-only",
  });
  return data?.userListItemsInCampaign ?? [];
}

/** Each item once: pages may overlap when the campaign changes meanwhile. */
function unique(pages: readonly Page[]): ItemEntity[] {
  return [...new Map(pages.flat().map((item) => [item.id, item])).values()];
}

/** The time before which the next page begins. The list ends with a short first page, or with one that brings nothing new. */
export function nextFromAt(pages: readonly Page[]): number | undefined {
  const last = pages.at(-1)?.at(-1);
  const isShort = pages.length === 1 && (pages[0]?.length ?? 0) < PAGE_SIZE;
  const bringsNothing = pages.length > 1 && unique(pages).length === unique(pages.slice(0, -1)).length;
  return last && !isShort && !bringsNothing ? Number(last.createdAt) - 1 : undefined;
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
  const items = useMemo(() => unique(query.data?.pages ?? []), [query.data]);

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
