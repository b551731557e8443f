import { notify } from "./notices";
import type { Purchase } from "./purchases";
import type { World } from "./world";

/** Tells one side of an order what has become of it. The notice leads to the order's page. */
export function tell(world: World, side: "buyer" | "seller", purchase: Purchase, title: string, body: string) {
  const item = world.items.need(purchase.itemId);
  notify(world, {
    userId: side === "buyer" ? purchase.buyerId : item.sellerId,
    type: "TRANSACTION",
    title,
    body: `${item.name}: ${body}`,
    itemId: item.id,
    deepLink: `vesk://purchases/${purchase.id}`,
  });
}
