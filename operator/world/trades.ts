import type { Item } from "./items";
import type { World } from "./world";

/** An item that was paid for and not refunded. */
export interface Trade {
  item: Item;
  paidAt: number;
}

/** Earliest first. */
export function tradesOf({ purchases, items }: World): Trade[] {
  return purchases.all
    .flatMap(({ itemId, status, paidAt }) =>
      paidAt === undefined || status === "CLOSED" ? [] : [{ item: items.getOrThrow(itemId), paidAt }],
    )
    .sort((one, other) => one.paidAt - other.paidAt);
}
