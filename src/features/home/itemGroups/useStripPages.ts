import type { FlashListRef } from "@shopify/flash-list";
import { useEffect, useRef } from "react";
import { type ItemGroup, useItemPages } from "@/features/home/itemGroups/useItemPages";

/** The items of a strip. When its page is loaded anew, it begins again at its first card. */
export function useStripPages<Column>(itemGroup: ItemGroup | undefined) {
  const list = useRef<FlashListRef<Column>>(null);
  const { pages, items } = useItemPages(itemGroup);
  const firstPage = itemGroup?.itemGroup;

  useEffect(() => {
    if (firstPage && pages.showPage(firstPage)) list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [firstPage, pages]);

  const onEndReached = () => {
    if (itemGroup?.enableAutoLoadMore) void pages.loadMore();
  };
  return { items, list, pages, onEndReached };
}
