import { DAY } from "./durations";
import { discountPercentage, type Item, type ItemCondition, type ItemStatus, type TransactionType } from "./items";
import { COLOR_NAMES } from "./seed/words";
import type { User } from "./users";
import type { World } from "./world";

export type ItemOrder =
  | "ENTRUST"
  | "CREATED_AT"
  | "PRICE_AMOUNT"
  | "FOLLOW_COUNT"
  | "VIEW_COUNT"
  | "ACCURACY"
  | "DISCOUNT_PERCENTAGE"
  | "RANDOM"
  | "AWS_PERSONALIZE";

/** An empty list, and a bound of 0, stand for "any". */
export interface ItemQuery {
  keywords?: readonly string[];
  conditions?: readonly ItemCondition[];
  transactionTypes?: readonly TransactionType[];
  statuses?: readonly ItemStatus[];
  leastPrice?: number;
  highestPrice?: number;
  categoryIds?: readonly string[];
  designerIds?: readonly string[];
  lineupIds?: readonly string[];
  productIds?: readonly string[];
  sellerIds?: readonly string[];
  itemIds?: readonly string[];
  excludeItemIds?: readonly string[];
}

const PUBLIC: readonly ItemStatus[] = ["PUBLISHED", "CONCLUDED", "PAID", "SOLD", "SOLD_EXTERNAL"];

function allows<T>(wanted: readonly T[] | undefined, ...values: readonly T[]): boolean {
  return !wanted || wanted.length === 0 || values.some((value) => wanted.includes(value));
}

/** What a person may type to find the item. */
function searchText(world: World, item: Item): string {
  const designer = world.designers.get(item.designerId);
  const categories = world.categories.pick(world.products.get(item.productId)?.categoryIds ?? []);
  return [
    designer?.name,
    designer?.localizedName,
    world.lineups.get(item.lineupId)?.name,
    item.name,
    item.subName,
    ...categories.map(({ name }) => name),
    ...item.colors.map((color) => COLOR_NAMES[color]),
  ]
    .join(" ")
    .toLowerCase()
    .replaceAll(" ", "");
}

function says(text: string, keyword: string): boolean {
  return keyword
    .toLowerCase()
    .split(/\s+/)
    .every((word) => text.includes(word));
}

export function isFoundBy(world: World, item: Item, words: string): boolean {
  return says(searchText(world, item), words);
}

/** A category stands for those below it too. */
function categoriesOf(world: World, item: Item): string[] {
  const own = world.categories.get(item.categoryId);
  return own ? [own.id, own.parentId ?? own.id] : [];
}

export function findItems(world: World, query: ItemQuery): Item[] {
  const keywords = (query.keywords ?? []).filter((keyword) => keyword.trim());
  return world.items.all.filter(
    (item) =>
      allows(query.statuses?.length ? query.statuses : PUBLIC, item.status) &&
      allows(query.conditions, item.condition) &&
      allows(query.transactionTypes, item.transactionType) &&
      item.price >= (query.leastPrice || 0) &&
      item.price <= (query.highestPrice || Number.POSITIVE_INFINITY) &&
      allows(query.categoryIds, ...categoriesOf(world, item)) &&
      allows(query.designerIds, item.designerId) &&
      allows(query.lineupIds, item.lineupId) &&
      allows(query.productIds, item.productId) &&
      allows(query.sellerIds, item.sellerId) &&
      allows(query.itemIds, item.id) &&
      !query.excludeItemIds?.includes(item.id) &&
      (keywords.length === 0 || keywords.some((keyword) => says(searchText(world, item), keyword))),
  );
}

/** Recent and much looked at: the shop's own taste. */
function appeal({ createdAt, viewCount, followCount }: Item): number {
  return createdAt / DAY + Math.log2(1 + viewCount + 10 * followCount);
}

/** Stays the same from one page to the next, which true chance would not. */
function shuffled({ id }: Item): number {
  return [...id].reduce((hash, letter) => (hash * 31 + letter.charCodeAt(0)) % 9973, 7);
}

const RANKS: Record<ItemOrder, (item: Item) => number> = {
  ENTRUST: appeal,
  CREATED_AT: ({ publishedAt, createdAt }) => publishedAt ?? createdAt,
  PRICE_AMOUNT: ({ price }) => price,
  FOLLOW_COUNT: ({ followCount }) => followCount,
  VIEW_COUNT: ({ viewCount }) => viewCount,
  ACCURACY: appeal,
  DISCOUNT_PERCENTAGE: discountPercentage,
  RANDOM: shuffled,
  AWS_PERSONALIZE: appeal,
};

export function sortItems(items: readonly Item[], order: ItemOrder, isDescending: boolean): Item[] {
  const rank = RANKS[order];
  const direction = isDescending ? -1 : 1;
  return [...items].sort((a, b) => direction * (rank(a) - rank(b)) || a.id.localeCompare(b.id));
}

/**
 * Items to go below a list, and not in it: more of the same brands. Where a filter has left nothing of those over, the
 * rest of the shop; below the whole shop, the shop again.
 */
export function recommendItems(world: World, query: ItemQuery): Item[] {
  const onSale = (wanted: ItemQuery) => findItems(world, { ...wanted, statuses: ["PUBLISHED", "CONCLUDED"] });
  const found = onSale(query);
  const excludeItemIds = found.map(({ id }) => id);
  const designerIds = query.designerIds?.length
    ? query.designerIds
    : found.flatMap(({ designerId }) => designerId ?? []);
  const ofSameBrands = onSale({ designerIds, excludeItemIds });
  if (ofSameBrands.length > 0 || query.keywords?.length) return ofSameBrands;
  const rest = onSale({ excludeItemIds });
  return rest.length > 0 ? rest : found;
}

export function recentlyViewed(world: World, viewer: User | undefined, query: ItemQuery): Item[] {
  const matching = new Set(findItems(world, query));
  return world.items.pick(viewer?.recentItemIds ?? []).filter((item) => matching.has(item));
}
