import { makeVar } from "@apollo/client/cache";
import type { PayloadAction } from "@reduxjs/toolkit";
import type { ItemDto } from "@/api/protocol/records/item";
import { makePersonalVar } from "@/session/signOut";

/** How many items the user follows, once known. */
export const myFollowCountVar = makePersonalVar<number | null>(null);

/** The last follow, or its end, for lists of followed items. */
export const needUdpateFollowIdVar = makeVar<{ id: string; status: boolean } | null>(null);

export type FollowUpdate = { itemId: string; isFollowed: boolean; followCount?: number };

/** Shows in a held list that an item was followed, or no longer is. */
export function followItem(state: { data: { items: ItemDto[] } }, { payload }: PayloadAction<FollowUpdate>) {
  const item = state.data.items.find(({ id }) => id === payload.itemId);
  if (!item) return;
  item.isFollowed = payload.isFollowed;
  item.followCount = payload.followCount || item.followCount + (payload.isFollowed ? 1 : -1);
}
