import { type Item, isSold } from "./items";
import { tradesOf } from "./trades";
import type { World } from "./world";

/** In per cent of the price. */
export const SELLER_COMMISSION_RATE = 7.7;

/** A seller pays no commission for the first sale. */
export function isFirstSale(world: World, sellerId: string): boolean {
  return !world.items.all.some((item) => item.sellerId === sellerId && isSold(item));
}

export function sellerCommission(price: number, isWaived: boolean) {
  const full = Math.round((price * SELLER_COMMISSION_RATE) / 1000) * 10;
  const discount = isWaived ? full : 0;
  return { full, discount, settlement: price - full + discount };
}

/** After later sales, only the item that was sold first keeps its waiver. */
export function commissionOn(world: World, item: Item) {
  const isWaived = isSold(item)
    ? tradesOf(world).find((trade) => trade.item.sellerId === item.sellerId)?.item === item
    : isFirstSale(world, item.sellerId);
  return sellerCommission(item.price, isWaived);
}
