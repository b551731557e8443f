import { notify } from "./notices";
import type { Purchase } from "./purchases";
import type { World } from "./world";

type Action = `${"Buyer" | "Seller"}${string}`;

/** Tells the side of an order that the action names what has become of it. The notice leads to the order's page. */
export function tell(world: World, action: Action, purchase: Purchase, title: string, body: string) {
  const item = world.items.need(purchase.itemId);
  notify(world, {
    userId: action.startsWith("Buyer") ? purchase.buyerId : item.sellerId,
    type: "TRANSACTION",
    action,
    title,
    body: `${item.name}: ${body}`,
    itemId: item.id,
    deepLink: `vesk://purchases/${purchase.id}`,
  });
}
