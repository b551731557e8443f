import { isOnSale } from "../../world/items";
import { countSales } from "../../world/sellerGrades";
import type { User } from "../../world/users";
import type { World } from "../../world/world";
import { userRecord } from "./users";

/** A seller with the numbers of items on sale and sold. */
export function sellerRecord(world: World, seller: User) {
  return {
    seller: userRecord(world, seller),
    displayedItemCount: world.items.all.filter((item) => item.sellerId === seller.id && isOnSale(item)).length,
    soldItemCount: countSales(world, seller),
  };
}
