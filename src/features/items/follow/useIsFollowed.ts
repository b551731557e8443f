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
