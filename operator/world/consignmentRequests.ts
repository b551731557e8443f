import type { Consignment } from "./consignments";
import { newId } from "./ids";
import { findItems } from "./itemSearch";
import type { User } from "./users";
import type { World } from "./world";

/** What the model's listings ask for on average. */
function estimateOf(world: World, productId: string): number {
  const prices = findItems(world, { productIds: [productId] }).map(({ price }) => price);
  const average = prices.reduce((sum, price) => sum + price, 0) / Math.max(1, prices.length);
  return Math.round(average / 10_000) * 10_000;
}

/** Asks the operator to sell a piece; it answers at once that the piece may be sent in. */
export function requestConsignment(world: World, seller: User, productId: string): Consignment {
  const now = Date.now();
  const { id } = world.products.need(productId);
  return world.consignments.add({
    id: newId("RI"),
    sellerId: seller.id,
    productId: id,
    status: "PRE_CONFIRM",
    estimate: estimateOf(world, id),
    isBoughtOut: false,
    parcels: [],
    createdAt: now,
    invitedAt: now,
  });
}
