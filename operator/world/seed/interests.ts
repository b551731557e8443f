import type { Designer } from "../catalogue";
import { type Item, isOnSale } from "../items";
import type { User } from "../users";
import { BUYER_ID, SELLER_ID } from "./people";
import { Random } from "./random";

/** What the prepared people have looked at, liked and followed; the counts of items and houses include them. */
export function giveInterests(users: User[], items: Item[], designers: Designer[]): void {
  const random = new Random(3);
  for (const user of users.filter(({ id }) => id === BUYER_ID || id === SELLER_ID)) {
    const others = items.filter((item) => isOnSale(item) && item.sellerId !== user.id && !item.external);
    const looked = random.sample(others, 24);
    user.recentItemIds = looked.map(({ id }) => id);
    user.followedItemIds = new Set(looked.filter((_, index) => index % 2 === 0).map(({ id }) => id));
    user.followedSellerIds = new Set(looked.slice(0, 4).map(({ sellerId }) => sellerId));
    user.followedDesignerIds = new Set(random.sample(designers.slice(0, 16), 5).map(({ id }) => id));
  }
}
