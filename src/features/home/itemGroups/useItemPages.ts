import { useEffect, useState, useSyncExternalStore } from "react";
import type { DiscoveryGetDeckResult_Deck_Block_ItemGroup } from "@/api/protocol/discovery";
import { ItemPages } from "@/features/home/itemGroups/ItemPages";
import { onSignOut } from "@/state/signOut";

export type ItemGroup = DiscoveryGetDeckResult_Deck_Block_ItemGroup;

/** The items of a block, drawn from the first frame on. */
export function useItemPages(itemGroup: ItemGroup | undefined) {
  const [pages] = useState(() => new ItemPages(itemGroup?.itemGroup));
  const shown = useSyncExternalStore(pages.subscribe, pages.getShown, pages.getShown);
  useEffect(() => onSignOut(pages.forgetFollows), [pages]);
  return { pages, ...shown };
}
