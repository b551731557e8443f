import type { Item } from "./items";
import type { World } from "./world";

/** An item that somebody has paid for and not given back. */
export interface Trade {
  item: Item;
  paidAt: number;
}

/** The earliest first. */
export function tradesOf({ purchases, items }: World): Trade[] {
  return purchases.all
    .flatMap(({ itemId, status, paidAt }) =>
      paidAt === undefined || status === "CLOSED" ? [] : [{ item: items.need(itemId), paidAt }],
    )
    .sort((one, other) => one.paidAt - other.paidAt);
}
