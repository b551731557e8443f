import { notify } from "./notifications";
import type { Purchase } from "./purchases";
import type { World } from "./world";

type Action = `${"Buyer" | "Seller"}${string}`;

/** Notifies the buyer or the seller, according to the action's first word. The notification opens the order. */
export function notifyBuyerOrSeller(world: World, action: Action, purchase: Purchase, title: string, body: string) {
  const item = world.items.getOrThrow(purchase.itemId);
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
