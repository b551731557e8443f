import type { Designer } from "../catalogue";
import { type Item, isOnSale } from "../items";
import type { User } from "../users";
import { BUYER_ID, SELLER_ID } from "./people";
import { Random } from "./random";

/** Adds viewed, liked and followed entries for the prepared buyer and seller. Their counts include these already. */
export function seedInterests(users: User[], items: Item[], designers: Designer[]): void {
  const random = new Random(3);
  for (const user of users.filter(({ id }) => id === BUYER_ID || id === SELLER_ID)) {
    const others = items.filter((item) => isOnSale(item) && item.sellerId !== user.id && !item.external);
    const viewedItems = random.sample(others, 24);
    user.recentItemIds = viewedItems.map(({ id }) => id);
    user.followedItemIds = new Set(viewedItems.filter((_, index) => index % 2 === 0).map(({ id }) => id));
    user.followedSellerIds = new Set(viewedItems.slice(0, 4).map(({ sellerId }) => sellerId));
    user.followedDesignerIds = new Set(random.sample(designers.slice(0, 16), 5).map(({ id }) => id));
    if (user.id === BUYER_ID) deleteSellerOf(viewedItems[22], users);
  }
}

/** Deletes the item's seller. The item stays in users' lists, without brand and photos. */
function deleteSellerOf(item: Item | undefined, users: User[]) {
  const seller = users.find(({ id }) => id === item?.sellerId);
  if (!item || !seller) return;
  seller.status = "DELETED";
  Object.assign(item, { designerId: undefined, productId: undefined, thumbnail: undefined, extraImages: [] });
}
