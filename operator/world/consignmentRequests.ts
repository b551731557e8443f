import type { Consignment } from "./consignments";
import { newId } from "./ids";
import type { Item } from "./items";
import { refusal } from "./refusal";
import type { User } from "./users";
import type { World } from "./world";

/** Items of the model from which a consignment can copy its listing and its estimate. */
export const listingsOf = (world: World, productId: string): Item[] =>
  world.items.all.filter((item) => item.productId === productId && !item.external && item.thumbnail);

/** Creates a consignment request with a first estimate. The seller can send the item at once. */
export function requestConsignment(world: World, seller: User, productId: string): Consignment {
  const listings = listingsOf(world, productId);
  if (listings.length === 0) throw refusal("위탁을 받지 않는 모델입니다.");
  const average = listings.reduce((sum, { price }) => sum + price, 0) / listings.length;
  const now = Date.now();
  return world.consignments.add({
    id: newId("RI"),
    sellerId: seller.id,
    productId,
    status: "PRE_CONFIRM",
    estimate: Math.round(average / 10_000) * 10_000,
    offers: [],
    isBoughtOut: false,
    parcels: [],
    createdAt: now,
    invitedAt: now,
  });
}
