import { useIsFocused } from "@react-navigation/native";
import { useAppSelector } from "@/state/store";

/** What the person last chose for an item in this run, wherever that was. */
export function useChosenFollow(itemId: string): boolean | undefined {
  return useAppSelector((state) => state.currentFollowItemIdsSlice.currentFollowItemIds[itemId]);
}

/** On the screen in front, what the person last chose counts more than what a card's list knows. */
export function useIsFollowed(itemId: string, isFollowed?: boolean | null): boolean {
  const isFocused = useIsFocused();
  const chosen = useChosenFollow(itemId);
  return (isFocused ? chosen : undefined) ?? isFollowed ?? false;
}

/** How many follow an item, counting in what the person changed since its list was loaded. */
export function countFollowers(item: { isFollowed: boolean; followCount: number }, isFollowedNow: boolean): number {
  return Math.max(0, item.followCount + Number(isFollowedNow) - Number(item.isFollowed));
}
