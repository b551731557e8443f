import { useEffect } from "react";
import type { StringValue } from "@/api/protocol/records/values";
import type { HistoryEntry } from "@/features/orders/history/historyEntry";
import { useRefreshing } from "@/state/serverLists/useRefreshing";
import { canLoadMore, hasNextPageFailed, type PagedItemListState } from "@/state/slices/pagedList";

export type HistoryPages = ReturnType<typeof useHistoryPages>;

/** Loads the first page of a history on mount, on refresh and when `loadFirst` changes, and more pages at the end. */
export function useHistoryPages(
  list: PagedItemListState<{ items: HistoryEntry[]; nextToken?: StringValue }>,
  loadFirst: () => Promise<unknown>,
  loadNext: (nextToken?: StringValue) => unknown,
) {
  const { data, status } = list;
  const [refreshing, onRefresh] = useRefreshing(loadFirst);
  useEffect(() => void loadFirst(), [loadFirst]);

  return {
    items: data.items,
    isLoading: status === "Pending" || refreshing,
    hasFailed: status === "Rejected",
    isLoadingMore: status === "MoreLoading",
    hasNextPageFailed: hasNextPageFailed(list),
    refreshing,
    onRefresh,
    loadMore() {
      if (canLoadMore(list)) loadNext(data.nextToken);
    },
  };
}
