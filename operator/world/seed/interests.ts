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
    if (user.id === BUYER_ID) orphan(looked[22], users);
  }
}

/** The item stays in people's lists after its seller has left, and has neither brand nor photographs. */
function orphan(item: Item | undefined, users: User[]) {
  const seller = users.find(({ id }) => id === item?.sellerId);
  if (!item || !seller) return;
  seller.status = "DELETED";
  Object.assign(item, { designerId: undefined, productId: undefined, thumbnail: undefined, extraImages: [] });
}
