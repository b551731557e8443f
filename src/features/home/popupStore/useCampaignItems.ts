import graphqlClient from "@/api/graphql/client";
import { GET_CAMPAIGN_ITEMS } from "@/api/graphql/documents/campaign";
import { nextFromAt } from "@/features/home/popupStore/campaignPages";
import type { ItemEntity } from "@/features/items/opening/itemEntity";
import { queryKeys } from "@/state/serverLists/queryKeys";
import { usePagedList } from "@/state/serverLists/usePagedList";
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

/** A campaign's items, newest first. */
export function useCampaignItems(campaignId: string) {
  return usePagedList({
    queryKey: queryKeys.products.searchProducts({ campaignId }),
    fetchPage: (fromAt: number = GLOBAL_FROM_AT) => fetchPage(campaignId, fromAt),
    nextCursor: (_page, pages) => nextFromAt(pages),
    itemsOf: (page) => page,
    idOf: (item) => item.id,
    staleTime: Number.POSITIVE_INFINITY,
    gcTime: 0,
  });
}
