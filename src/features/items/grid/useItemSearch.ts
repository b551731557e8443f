import { useQueryClient } from "@tanstack/react-query";
import { useId, useMemo } from "react";
import type { ItemDto } from "@/api/protocol/records/item";
import type { SearchItemParams, SearchItemResult } from "@/api/protocol/records/itemSearch";
import { withFollow } from "@/features/items/follow/withFollow";
import { byToken, type Paging } from "@/features/items/grid/paging";
import type { FollowUpdate } from "@/state/search/follow";
import { uncachedQueryOptions } from "@/state/serverLists/queryClient";
import { queryKeys } from "@/state/serverLists/queryKeys";
import { mapPages, usePagedList } from "@/state/serverLists/usePagedList";
import { useRefreshing } from "@/state/serverLists/useRefreshing";
import { searchItems } from "@/state/slices/searchItemList";
import { useAppSelector } from "@/state/store";
import { useStableCallback } from "@/ui/timing/useStableCallback";

interface ItemSearchOptions {
  paging?: Paging;
  /** Leaves the follow counts as the server sent them when the user follows an item. */
  keepsFollowCounts?: boolean;
  enabled?: boolean;
}

/** A paged item search. Its cache is not shared between screens. */
export function useItemSearch(params: SearchItemParams, options: ItemSearchOptions = {}) {
  const { paging = byToken, keepsFollowCounts = false, enabled = true } = options;
  const client = useQueryClient();
  const queryKey = queryKeys.products.searchProducts({ params, screen: useId() });
  const list = usePagedList({
    ...uncachedQueryOptions,
    enabled,
    queryKey,
    fetchPage: (further?: Partial<SearchItemParams>) => searchItems({ params: { ...params, ...further } }),
    nextCursor: paging,
    itemsOf: ({ items }) => items,
    idOf: ({ id }) => id,
  });
  const items = useLatestFollows(list.items, keepsFollowCounts);

  // Removes the old items at once. After a failure, they would look like the new result.
  const reload = () => client.resetQueries({ queryKey, exact: true });
  const [refreshing, onRefresh] = useRefreshing(reload);

  const followCallback = useStableCallback((update: FollowUpdate) => {
    client.setQueryData(
      queryKey,
      mapPages((page: SearchItemResult) => ({ ...page, items: withFollow(page.items, update) })),
    );
  });

  return {
    ...list,
    items,
    isLoading: enabled && list.isLoading,
    /** True when all pages have loaded. */
    hasEnded: list.pages.length > 0 && !list.hasMore,
    /** Undefined until the first page has loaded. */
    totalCount: list.pages[0]?.itemTotalCount,
    reload,
    refreshing,
    onRefresh,
    followCallback: keepsFollowCounts ? undefined : followCallback,
  };
}

/** Sets `isFollowed` to the user's last choice. The cards then see no difference and do not adjust the counts. */
function useLatestFollows(items: ItemDto[], isEnabled: boolean): ItemDto[] {
  const chosen = useAppSelector((state) => isEnabled && state.currentFollowItemIdsSlice.currentFollowItemIds);
  return useMemo(() => {
    if (!chosen) return items;
    return items.map((item) => {
      const isFollowed = chosen[item.id] ?? item.isFollowed;
      return isFollowed === item.isFollowed ? item : { ...item, isFollowed };
    });
  }, [items, chosen]);
}

export type ItemSearch = ReturnType<typeof useItemSearch>;
