import { findItems, sortItems } from "./itemSearch";
import type { Item } from "./items";
import type { World } from "./world";

const ON_SALE = ["PUBLISHED", "CONCLUDED"] as const;
const LIST_LENGTH = 30;

/** The seller's other items on sale. */
export function fromSameSeller(world: World, { id, sellerId }: Item): Item[] {
  return favourites(findItems(world, { sellerIds: [sellerId], excludeItemIds: [id], statuses: ON_SALE }));
}

/** The same model first, then the house's others of the kind. */
export function ofSameProduct(world: World, { id, productId, designerId, categoryId }: Item): Item[] {
  const others = { excludeItemIds: [id], statuses: ON_SALE };
  const sameModel = productId ? findItems(world, { ...others, productIds: [productId] }) : [];
  const sameHouse = designerId ? findItems(world, { ...others, designerIds: [designerId] }) : [];
  const sameKind = sameHouse.filter((item) => item.categoryId === categoryId);
  return [...new Set([...favourites(sameModel), ...favourites(sameKind)])].slice(0, LIST_LENGTH);
}

/** Other houses' items of the kind. */
export function ofSameCategory(world: World, { id, categoryId, designerId }: Item): Item[] {
  if (!categoryId) return [];
  const sameKind = findItems(world, { categoryIds: [categoryId], excludeItemIds: [id], statuses: ON_SALE });
  return favourites(sameKind.filter((item) => item.designerId !== designerId));
}

function favourites(items: Item[]): Item[] {
  return sortItems(items, "ENTRUST", true).slice(0, LIST_LENGTH);
}
