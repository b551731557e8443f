import { useCallback, useEffect, useState, useSyncExternalStore } from "react";
import type { DiscoveryGetDeckResult_Deck_Block_ItemGroup } from "@/api/protocol/discovery";
import { ItemPages } from "@/features/home/itemGroups/ItemPages";
import { onSignOut } from "@/session/signOut";
import { useStableCallback } from "@/ui/timing/useStableCallback";

export type ItemGroup = DiscoveryGetDeckResult_Deck_Block_ItemGroup;

/** The items of a block, drawn from the first frame on. */
export function useItemPages(itemGroup: ItemGroup | undefined, refreshing: boolean) {
  const [pages] = useState(() => new ItemPages(itemGroup?.itemGroup));
  const shown = useSyncExternalStore(pages.subscribe, pages.getShown, pages.getShown);
  useEffect(() => onSignOut(pages.forgetFollows), [pages]);

  const firstPage = itemGroup?.itemGroup;
  const isPulled = useStableCallback(() => refreshing);
  /** Whoever pulls the page wants it from its beginning; whoever signs in on it reads on where they were. */
  const showFirstPage = useCallback(() => {
    if (!firstPage) return false;
    return isPulled() ? pages.showPage(firstPage) : pages.renewPage(firstPage);
  }, [pages, firstPage, isPulled]);

  return { pages, showFirstPage, ...shown };
}
