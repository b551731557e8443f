import type { Item, ItemStatus } from "./items";
import type { Purchase } from "./purchases";
import type { User } from "./users";
import type { World } from "./world";

/** A seller's item with its current purchase, or with its last one if the item is not on sale again. */
export interface Sale {
  item: Item;
  purchase?: Purchase;
}

export function saleOf({ purchases }: World, item: Item): Sale {
  const ofItem = purchases.all.filter(({ itemId }) => itemId === item.id);
  const open = ofItem.filter(({ status }) => status !== "CLOSED");
  const current = open.find(({ paidAt }) => paidAt) ?? open.at(-1);
  return { item, purchase: current ?? (item.status === "PUBLISHED" ? undefined : ofItem.at(-1)) };
}

export function salesOf(world: World, seller: User): Sale[] {
  return world.items.all.filter(({ sellerId }) => sellerId === seller.id).map((item) => saleOf(world, item));
}

/** Whether the purchase or the item has one of the statuses. */
export function hasAnyStatus(
  { item, purchase }: Sale,
  purchaseStatuses: readonly Purchase["status"][],
  itemStatuses: readonly ItemStatus[],
): boolean {
  return itemStatuses.includes(item.status) || (purchase !== undefined && purchaseStatuses.includes(purchase.status));
}
