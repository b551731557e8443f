import { type Item, isSold } from "./items";
import { tradesOf } from "./trades";
import type { World } from "./world";

/** In per cent of the price. */
export const SELLER_COMMISSION_RATE = 7.7;

/** Models that the shop sells for less than the commission of their category. */
const CONSIGNMENT_RATES: [rate: number, models: RegExp][] = [
  [7, /^(HERMES (버킨|켈리)|ROLEX|OMEGA)/],
  [
    10,
    /^(HERMES (가든파티|피코탄|에블린)|CHANEL (가브리엘|클래식)|DIOR 레이디백|CARTIER 러브|VAN CLEEF.*(알함브라|뻬를리))/,
  ],
];
const CLOTHES_AND_SHOES_RATE = 15;
const OTHER_CONSIGNMENT_RATE = 13;
const WORN: ReadonlySet<string> = new Set(["CLOTHES", "SHOES", "SUNGLASSES", "CAP"]);

/** The shop's commission on a consigned item, in per cent of the price. */
export function consignmentRate({ products, designers, categories }: World, productId: string | undefined): number {
  const product = products.get(productId);
  if (!product) return OTHER_CONSIGNMENT_RATE;
  const model = `${designers.getOrThrow(product.designerId).name} ${product.name}`;
  const [rate] = CONSIGNMENT_RATES.find(([, models]) => models.test(model)) ?? [];
  const isWorn = categories.getMany(product.categoryIds).some(({ nameTag }) => WORN.has(nameTag));
  return rate ?? (isWorn ? CLOTHES_AND_SHOES_RATE : OTHER_CONSIGNMENT_RATE);
}

/** A seller pays no commission for the first sale. */
export function isFirstSale(world: World, sellerId: string): boolean {
  return !world.items.all.some((item) => item.sellerId === sellerId && isSold(item));
}

export function sellerCommission(price: number, isWaived: boolean, rate = SELLER_COMMISSION_RATE) {
  const full = Math.round((price * rate) / 1000) * 10;
  const discount = isWaived ? full : 0;
  return { rate, full, discount, settlement: price - full + discount };
}

/** After later sales, only the item that was sold first keeps its waiver. Consigned items have none. */
export function commissionOn(world: World, item: Item) {
  if (item.isConsignment) return sellerCommission(item.price, false, consignmentRate(world, item.productId));
  const isWaived = isSold(item)
    ? tradesOf(world).find((trade) => trade.item.sellerId === item.sellerId)?.item === item
    : isFirstSale(world, item.sellerId);
  return sellerCommission(item.price, isWaived);
}
