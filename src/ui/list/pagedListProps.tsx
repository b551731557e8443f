import type { PagedList } from "@/state/serverLists/usePagedList";
import { NextPageFooter } from "@/ui/list/NextPageFooter";
import { RefreshControl } from "@/ui/refresh/RefreshControl";

type Shown<Item> = Pick<
  PagedList<Item>,
  "items" | "loadMore" | "isLoadingMore" | "hasNextPageFailed" | "refreshing" | "onRefresh"
>;

/** Props for a FlashList or FlatList: the items, infinite scrolling and pull-to-refresh. */
export function pagedListProps<Item>(list: Shown<Item>) {
  return {
    data: list.items,
    onEndReached: list.loadMore,
    onEndReachedThreshold: 0.5,
    ListFooterComponent: <NextPageFooter {...list} />,
    refreshControl: <RefreshControl refreshing={list.refreshing} onRefresh={list.onRefresh} />,
  };
}
