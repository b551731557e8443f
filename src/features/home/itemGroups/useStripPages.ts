import type { FlashListRef } from "@shopify/flash-list";
import { useEffect, useRef } from "react";
import { type ItemGroup, useItemPages } from "@/features/home/itemGroups/useItemPages";
import { useStableCallback } from "@/ui/timing/useStableCallback";

/** How a strip that has been filled anew returns to its first card. Nothing keeps it where it is. */
type WayBack = (isPulled: boolean) => { animated: boolean } | undefined;

const jump: WayBack = () => ({ animated: false });
export const glideAfterPull: WayBack = (isPulled) => (isPulled ? { animated: true } : undefined);

/** The items of a strip, page by page. */
export function useStripPages<Column>(itemGroup: ItemGroup | undefined, refreshing: boolean, wayBack = jump) {
  const list = useRef<FlashListRef<Column>>(null);
  const { pages, items, showFirstPage } = useItemPages(itemGroup, refreshing);

  const goBack = useStableCallback(() => {
    const way = wayBack(refreshing);
    if (way) list.current?.scrollToOffset({ offset: 0, ...way });
  });
  useEffect(() => {
    if (showFirstPage()) goBack();
  }, [showFirstPage, goBack]);

  const onEndReached = () => {
    if (itemGroup?.enableAutoLoadMore) void pages.loadMore();
  };
  return { items, list, pages, onEndReached };
}
