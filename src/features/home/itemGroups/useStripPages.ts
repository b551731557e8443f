import type { FlashListRef } from "@shopify/flash-list";
import { useEffect, useRef } from "react";
import { type ItemGroup, useItemPages } from "@/features/home/itemGroups/useItemPages";

/** The items of a strip. When it starts anew, it does so at its first card. */
export function useStripPages<Column>(itemGroup: ItemGroup | undefined, refreshing: boolean) {
  const list = useRef<FlashListRef<Column>>(null);
  const { pages, items, showFirstPage } = useItemPages(itemGroup, refreshing);

  useEffect(() => {
    if (showFirstPage()) list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [showFirstPage]);

  const onEndReached = () => {
    if (itemGroup?.enableAutoLoadMore) void pages.loadMore();
  };
  return { items, list, pages, onEndReached };
}
