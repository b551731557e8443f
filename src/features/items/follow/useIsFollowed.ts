import { useIsFocused } from "@react-navigation/native";
import { useAppSelector } from "@/state/store";

/** The user's last choice for an item since the app started, on any screen. */
export function useChosenFollow(itemId: string): boolean | undefined {
  return useAppSelector((state) => state.currentFollowItemIdsSlice.currentFollowItemIds[itemId]);
}

/** On the focused screen, the user's last choice overrides the value from the card's list. */
export function useIsFollowed(itemId: string, isFollowed?: boolean | null): boolean {
  const isFocused = useIsFocused();
  const chosen = useChosenFollow(itemId);
  return (isFocused ? chosen : undefined) ?? isFollowed ?? false;
}

/** The item's follow count, adjusted if the user has followed or unfollowed it since its list was loaded. */
export function countFollowers(item: { isFollowed: boolean; followCount: number }, isFollowedNow: boolean): number {
  return Math.max(0, item.followCount + Number(isFollowedNow) - Number(item.isFollowed));
}
