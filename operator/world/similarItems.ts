import { findItems, sortItems } from "./itemSearch";
import type { Item } from "./items";
import type { World } from "./world";

const ON_SALE = ["PUBLISHED", "CONCLUDED"] as const;
const LIST_LENGTH = 30;

export function fromSameSeller(world: World, { id, sellerId }: Item): Item[] {
  return mostPopular(findItems(world, { sellerIds: [sellerId], excludeItemIds: [id], statuses: ON_SALE }));
}

/** Items of the same model, then others of the same brand and category. */
export function ofSameProduct(world: World, { id, productId, designerId, categoryId }: Item): Item[] {
  const others = { excludeItemIds: [id], statuses: ON_SALE };
  const sameModel = productId ? findItems(world, { ...others, productIds: [productId] }) : [];
  const sameBrand = designerId ? findItems(world, { ...others, designerIds: [designerId] }) : [];
  const sameKind = sameBrand.filter((item) => item.categoryId === categoryId);
  return [...new Set([...mostPopular(sameModel), ...mostPopular(sameKind)])].slice(0, LIST_LENGTH);
}

/** Items of the same category from other brands. */
export function ofSameCategory(world: World, { id, categoryId, designerId }: Item): Item[] {
  if (!categoryId) return [];
  const sameKind = findItems(world, { categoryIds: [categoryId], excludeItemIds: [id], statuses: ON_SALE });
  return mostPopular(sameKind.filter((item) => item.designerId !== designerId));
}

function mostPopular(items: Item[]): Item[] {
  return sortItems(items, "ENTRUST", true).slice(0, LIST_LENGTH);
}
