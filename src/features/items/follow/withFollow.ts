import type { ItemDto } from "@/api/protocol/records/item";
import type { FollowUpdate } from "@/state/search/follow";

/** Returns the items with one item's follow state and count updated. */
export function withFollow(items: readonly ItemDto[], { itemId, isFollowed, followCount }: FollowUpdate): ItemDto[] {
  const step = isFollowed ? 1 : -1;
  return items.map((item) =>
    item.id === itemId && item.isFollowed !== isFollowed
      ? { ...item, isFollowed, followCount: followCount ?? Math.max(0, item.followCount + step) }
      : item,
  );
}
