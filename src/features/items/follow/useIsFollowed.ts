import { useIsFocused } from "@react-navigation/native";
import { useAppSelector } from "@/state/store";

/** Whether a card shows its item as followed: what the person last chose counts more than what its list was told. */
export function useIsFollowed(itemId: string, isFollowed?: boolean | null): boolean {
  const isFocused = useIsFocused();
  const chosen = useAppSelector((state) =>
    isFocused ? state.currentFollowItemIdsSlice.currentFollowItemIds[itemId] : undefined,
  );
  return chosen ?? isFollowed ?? false;
}

interface Followed {
  id: string;
  isFollowed: boolean;
  followCount: number;
}

/** How many follow an item, counting in what the person changed since its list was loaded. */
export function useFollowCount({ id, isFollowed, followCount }: Followed): number {
  const isFollowedNow = useIsFollowed(id, isFollowed);
  return Math.max(0, followCount + Number(isFollowedNow) - Number(isFollowed));
}
