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

/** Empty lists and price limits of 0 match everything. */
export interface ItemQuery {
  keywords?: readonly string[];
  conditions?: readonly ItemCondition[];
  transactionTypes?: readonly TransactionType[];
  statuses?: readonly ItemStatus[];
  minPrice?: number;
  maxPrice?: number;
  categoryIds?: readonly string[];
  designerIds?: readonly string[];
  lineupIds?: readonly string[];
  productIds?: readonly string[];
  sellerIds?: readonly string[];
  itemIds?: readonly string[];
  excludeItemIds?: readonly string[];
}

const PUBLIC: readonly ItemStatus[] = ["PUBLISHED", "CONCLUDED", "PAID", "SOLD", "SOLD_EXTERNAL"];

function matchesAny<T>(wanted: readonly T[] | undefined, ...values: readonly T[]): boolean {
  return !wanted || wanted.length === 0 || values.some((value) => wanted.includes(value));
}

/**
 * The text that a keyword search looks through. It has no spaces, because people also write "에르메스버킨". Only the brand
 * and the name share a line: otherwise, "은장" followed by "지갑" would match "장지갑".
 */
function searchText(world: World, item: Item): string {
  const designer = world.designers.get(item.designerId);
  const categories = world.categories.getMany(world.products.get(item.productId)?.categoryIds ?? []);
  return [
    designer?.name,
    `${designer?.localizedName ?? ""}${item.name}`,
    world.lineups.get(item.lineupId)?.name,
    item.subName,
    ...categories.map(({ name }) => name),
    ...item.colors.map((color) => COLOR_NAMES[color]),
  ]
    .join("\n")
    .toLowerCase()
    .replaceAll(" ", "");
}

function containsWords(text: string, keyword: string): boolean {
  return keyword
    .toLowerCase()
    .split(/\s+/)
    .every((word) => text.includes(word));
}

export function matchesKeyword(world: World, item: Item, words: string): boolean {
  return containsWords(searchText(world, item), words);
}

/** The item's category and its parent, because a category includes those below it. */
function categoriesOf(world: World, item: Item): string[] {
  const own = world.categories.get(item.categoryId);
  return own ? [own.id, own.parentId ?? own.id] : [];
}

export function findItems(world: World, query: ItemQuery): Item[] {
  const keywords = (query.keywords ?? []).filter((keyword) => keyword.trim());
  return world.items.all.filter(
    (item) =>
      matchesAny(query.statuses?.length ? query.statuses : PUBLIC, item.status) &&
      matchesAny(query.conditions, item.condition) &&
      matchesAny(query.transactionTypes, item.transactionType) &&
      item.price >= (query.minPrice || 0) &&
      item.price <= (query.maxPrice || Number.POSITIVE_INFINITY) &&
      matchesAny(query.categoryIds, ...categoriesOf(world, item)) &&
      matchesAny(query.designerIds, item.designerId) &&
      matchesAny(query.lineupIds, item.lineupId) &&
      matchesAny(query.productIds, item.productId) &&
      matchesAny(query.sellerIds, item.sellerId) &&
      matchesAny(query.itemIds, item.id) &&
      !query.excludeItemIds?.includes(item.id) &&
      (keywords.length === 0 || keywords.some((keyword) => containsWords(searchText(world, item), keyword))),
  );
}

/** Rises with newer, more viewed and more liked items. */
function popularity({ createdAt, viewCount, followCount }: Item): number {
  return createdAt / DAY + Math.log2(1 + viewCount + 10 * followCount);
}

/** Derived from the id, because the order must be the same for every page of a list. */
function pseudoRandomRank({ id }: Item): number {
  return [...id].reduce((hash, letter) => (hash * 31 + letter.charCodeAt(0)) % 9973, 7);
}

const RANKS: Record<ItemOrder, (item: Item) => number> = {
  ENTRUST: popularity,
  CREATED_AT: ({ publishedAt, createdAt }) => publishedAt ?? createdAt,
  PRICE_AMOUNT: ({ price }) => price,
  FOLLOW_COUNT: ({ followCount }) => followCount,
  VIEW_COUNT: ({ viewCount }) => viewCount,
  ACCURACY: popularity,
  DISCOUNT_PERCENTAGE: discountPercentage,
  RANDOM: pseudoRandomRank,
  AWS_PERSONALIZE: popularity,
};

export function sortItems(items: readonly Item[], order: ItemOrder, isDescending: boolean): Item[] {
  const rank = RANKS[order];
  const direction = isDescending ? -1 : 1;
  return [...items].sort((a, b) => direction * (rank(a) - rank(b)) || a.id.localeCompare(b.id));
}

/**
 * Recommends items that the query itself does not find: first others of the same brands, else the rest of the shop. If
 * the query finds every item on sale, the result is the same list again.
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
  return world.items.getMany(viewer?.recentItemIds ?? []).filter((item) => matching.has(item));
}
