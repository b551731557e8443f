import type { FlashListRef } from "@shopify/flash-list";
import { useEffect, useRef } from "react";
import { type ItemGroup, useItemPages } from "@/features/home/itemGroups/useItemPages";
import { useStableCallback } from "@/ui/timing/useStableCallback";

/** Decides how a row scrolls to its start after its items were replaced. Undefined: it does not scroll. */
type ScrollToStart = (isRefresh: boolean) => { animated: boolean } | undefined;

const withoutAnimation: ScrollToStart = () => ({ animated: false });
export const animatedAfterRefresh: ScrollToStart = (isRefresh) => (isRefresh ? { animated: true } : undefined);

/** The paged items of a horizontal row. */
export function useHorizontalItems<Column>(
  itemGroup: ItemGroup | undefined,
  refreshing: boolean,
  getScrollOptions = withoutAnimation,
) {
  const list = useRef<FlashListRef<Column>>(null);
  const { pages, items, showFirstPage } = useItemPages(itemGroup, refreshing);

  const scrollToStart = useStableCallback(() => {
    const scrollOptions = getScrollOptions(refreshing);
    if (scrollOptions) list.current?.scrollToOffset({ offset: 0, ...scrollOptions });
  });
  useEffect(() => {
    if (showFirstPage()) scrollToStart();
  }, [showFirstPage, scrollToStart]);

  const onEndReached = () => {
    if (itemGroup?.enableAutoLoadMore) void pages.loadMore();
  };
  return { items, list, pages, onEndReached };
}
