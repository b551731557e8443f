import { useCallback, useEffect, useState, useSyncExternalStore } from "react";
import type { DiscoveryGetDeckResult_Deck_Block_ItemGroup } from "@/api/protocol/discovery";
import { ItemPages } from "@/features/home/itemGroups/ItemPages";
import { onSignOut } from "@/session/signOut";
import { useStableCallback } from "@/ui/timing/useStableCallback";

export type ItemGroup = DiscoveryGetDeckResult_Deck_Block_ItemGroup;

/** The paged items of a block. The first page is available in the first render. */
export function useItemPages(itemGroup: ItemGroup | undefined, refreshing: boolean) {
  const [pages] = useState(() => new ItemPages(itemGroup?.itemGroup));
  const shown = useSyncExternalStore(pages.subscribe, pages.getState, pages.getState);
  useEffect(() => onSignOut(pages.clearFollows), [pages]);

  const firstPage = itemGroup?.itemGroup;
  const isRefresh = useStableCallback(() => refreshing);
  /** A refresh restarts the list. A new first page after a sign-in keeps the pages that were loaded. */
  const showFirstPage = useCallback(() => {
    if (!firstPage) return false;
    return isRefresh() ? pages.showPage(firstPage) : pages.updateFirstPage(firstPage);
  }, [pages, firstPage, isRefresh]);

  return { pages, showFirstPage, ...shown };
}
