import type { PagedList } from "@/state/serverLists/usePagedList";
import { ListFooterLoading } from "@/ui/loading/ListFooterLoading";
import { RefreshControl } from "@/ui/refresh/RefreshControl";

type Shown<Item> = Pick<PagedList<Item>, "items" | "loadMore" | "isLoadingMore" | "refreshing" | "onRefresh">;

/** Props for a FlashList or FlatList: the items, infinite scrolling and pull-to-refresh. */
export function pagedListProps<Item>({ items, loadMore, isLoadingMore, refreshing, onRefresh }: Shown<Item>) {
  return {
    data: items,
    onEndReached: loadMore,
    onEndReachedThreshold: 0.5,
    ListFooterComponent: isLoadingMore ? ListFooterLoading : null,
    refreshControl: <RefreshControl refreshing={refreshing} onRefresh={onRefresh} />,
  };
}
