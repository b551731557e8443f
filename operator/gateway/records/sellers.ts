import { isOnSale, isSold } from "../../world/items";
import type { User } from "../../world/users";
import type { World } from "../../world/world";
import { userRecord } from "./users";

/** A seller with the numbers of items on sale and sold. */
export function sellerRecord(world: World, seller: User) {
  const items = world.items.all.filter(({ sellerId }) => sellerId === seller.id);
  return {
    seller: userRecord(world, seller),
    displayedItemCount: items.filter(isOnSale).length,
    soldItemCount: items.filter(isSold).length,
  };
}
