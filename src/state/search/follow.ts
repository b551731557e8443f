import { makeVar } from "@apollo/client/cache";
import type { PayloadAction } from "@reduxjs/toolkit";
import type { ItemDto } from "@/api/protocol/records/item";
import { makeUserScopedVar } from "@/session/signOut";

/** The number of items that the user follows. Null until it has been fetched. */
export const myFollowCountVar = makeUserScopedVar<number | null>(null);

/** The last item that was followed or unfollowed. Lists of followed items update themselves from it. */
export const needUdpateFollowIdVar = makeVar<{ id: string; status: boolean } | null>(null);

export type FollowUpdate = { itemId: string; isFollowed: boolean; followCount?: number };

/** A reducer that updates `isFollowed` and `followCount` of an item in a list. */
export function followItem(state: { data: { items: ItemDto[] } }, { payload }: PayloadAction<FollowUpdate>) {
  const item = state.data.items.find(({ id }) => id === payload.itemId);
  if (!item) return;
  item.isFollowed = payload.isFollowed;
  item.followCount = payload.followCount || item.followCount + (payload.isFollowed ? 1 : -1);
}

/** Returns the items with the follow states and counts of newer copies. */
export function withFollowsOf(newer: readonly ItemDto[], items: readonly ItemDto[]): ItemDto[] {
  const updates = new Map(newer.map((item) => [item.id, item]));
  return items.map((item) => {
    const { isFollowed, followCount } = updates.get(item.id) ?? item;
    const isSame = isFollowed === item.isFollowed && followCount === item.followCount;
    return isSame ? item : { ...item, isFollowed, followCount };
  });
}
