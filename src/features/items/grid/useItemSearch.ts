import { useId } from "react";
import type { SearchItemParams } from "@/api/protocol/records/itemSearch";
import { byToken, type Paging } from "@/features/items/grid/paging";
import { queryKeys } from "@/state/serverLists/queryKeys";
import { usePagedList } from "@/state/serverLists/usePagedList";
import { searchItems } from "@/state/slices/searchItemList";

interface ItemSearchOptions {
  paging?: Paging;
  /** After a further page has failed, the list counts as ended until it is pulled. Otherwise its end asks again. */
  endsAtFailure?: boolean;
  enabled?: boolean;
}

/** A list that lives as long as its screen. The gateway's client has done the retrying. */
export const whileShown = { gcTime: 0, retry: false, refetchOnWindowFocus: false, refetchOnReconnect: false } as const;

const doNothing = () => {};

/** The items that a search finds, page by page. Each screen, and each change of `params`, has a list of its own. */
export function useItemSearch(params: SearchItemParams, options: ItemSearchOptions = {}) {
  const { paging = byToken, endsAtFailure = false, enabled = true } = options;
  const list = usePagedList({
    ...whileShown,
    enabled,
    queryKey: queryKeys.products.searchProducts({ params, screen: useId() }),
    async fetchPage(further?: Partial<SearchItemParams>) {
      const result = await searchItems({ params: { ...params, ...further } });
      if (!result) throw new Error("The item search was answered without a result");
      return result;
    },
    nextCursor: paging,
    itemsOf: ({ items }) => items,
    idOf: ({ id }) => id,
  });
  const isStopped = endsAtFailure && list.error !== null;

  return {
    ...list,
    isLoading: enabled && list.isLoading,
    hasEnded: !list.isLoading && (isStopped || !list.hasMore),
    loadMore: isStopped ? doNothing : list.loadMore,
    totalCount: list.pages.at(-1)?.itemTotalCount ?? 0,
  };
}

export type ItemSearch = ReturnType<typeof useItemSearch>;
