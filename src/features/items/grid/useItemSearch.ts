import { useQueryClient } from "@tanstack/react-query";
import { useId, useMemo } from "react";
import type { ItemDto } from "@/api/protocol/records/item";
import type { SearchItemParams, SearchItemResult } from "@/api/protocol/records/itemSearch";
import { withFollow } from "@/features/items/follow/withFollow";
import { byToken, type Paging } from "@/features/items/grid/paging";
import { doNothing } from "@/state/doNothing";
import type { FollowUpdate } from "@/state/search/follow";
import { whileShown } from "@/state/serverLists/queryClient";
import { queryKeys } from "@/state/serverLists/queryKeys";
import { everyPage, usePagedList } from "@/state/serverLists/usePagedList";
import { useRefreshing } from "@/state/serverLists/useRefreshing";
import { searchItems } from "@/state/slices/searchItemList";
import { useAppSelector } from "@/state/store";
import { useStableCallback } from "@/ui/timing/useStableCallback";

interface ItemSearchOptions {
  paging?: Paging;
  /** After a further page has failed, the list counts as ended until it is pulled. Otherwise its end asks again. */
  endsAtFailure?: boolean;
  /** A heart changes, but its card keeps the count that the server gave. */
  keepsCounts?: boolean;
  enabled?: boolean;
  /** How often a page that failed is asked for again before the list gives up. */
  retry?: number;
}

/** The items that a search finds, page by page. Each screen, and each change of `params`, has a list of its own. */
export function useItemSearch(params: SearchItemParams, options: ItemSearchOptions = {}) {
  const { paging = byToken, endsAtFailure = false, keepsCounts = false, enabled = true, retry = 0 } = options;
  const client = useQueryClient();
  const queryKey = queryKeys.products.searchProducts({ params, screen: useId() });
  const list = usePagedList({
    ...whileShown,
    enabled,
    retry,
    queryKey,
    async fetchPage(further?: Partial<SearchItemParams>) {
      const result = await searchItems({ params: { ...params, ...further } });
      if (!result) throw new Error("The item search was answered without a result");
      return result;
    },
    nextCursor: paging,
    itemsOf: ({ items }) => items,
    idOf: ({ id }) => id,
  });
  const items = useChosenHearts(list.items, keepsCounts);
  const isStopped = endsAtFailure && list.error !== null;

  // What was there goes at once: after a failure it would pass for the new answer.
  const reload = () => client.resetQueries({ queryKey, exact: true });
  const [refreshing, onRefresh] = useRefreshing(reload);

  const followCallback = useStableCallback((update: FollowUpdate) => {
    client.setQueryData(
      queryKey,
      everyPage((page: SearchItemResult) => ({ ...page, items: withFollow(page.items, update) })),
    );
  });

  return {
    ...list,
    items,
    isLoading: enabled && list.isLoading,
    hasEnded: !list.isLoading && (isStopped || !list.hasMore),
    loadMore: isStopped ? doNothing : list.loadMore,
    /** Undefined before the first answer. */
    totalCount: list.pages[0]?.itemTotalCount,
    reload,
    refreshing,
    onRefresh,
    followCallback: keepsCounts ? undefined : followCallback,
  };
}

/** A card counts in a heart that its item does not know of. These items know, so their counts stay. */
function useChosenHearts(items: ItemDto[], isWanted: boolean): ItemDto[] {
  const chosen = useAppSelector((state) => isWanted && state.currentFollowItemIdsSlice.currentFollowItemIds);
  return useMemo(() => {
    if (!chosen) return items;
    return items.map((item) => {
      const isFollowed = chosen[item.id] ?? item.isFollowed;
      return isFollowed === item.isFollowed ? item : { ...item, isFollowed };
    });
  }, [items, chosen]);
}

export type ItemSearch = ReturnType<typeof useItemSearch>;
