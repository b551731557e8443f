import type { PayloadAction } from "@reduxjs/toolkit";
import type { ItemDto } from "@/api/protocol/records/item";

export type FollowUpdate = { itemId: string; isFollowed: boolean; followCount?: number };

/** Shows in a held list that an item was followed, or no longer is. */
export function followItem(state: { data: { items: ItemDto[] } }, { payload }: PayloadAction<FollowUpdate>) {
  const item = state.data.items.find(({ id }) => id === payload.itemId);
  if (!item) return;
  item.isFollowed = payload.isFollowed;
  item.followCount = payload.followCount || item.followCount + (payload.isFollowed ? 1 : -1);
}
