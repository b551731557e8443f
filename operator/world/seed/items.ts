import { DAY, dateInKorea, YEAR } from "../durations";
import type { Gallery } from "../gallery";
import { serialId } from "../ids";
import type { Item, ItemCondition, ItemStatus, TransactionType } from "../items";
import { topKind } from "../kinds";
import { UNPUBLISHED } from "../selling";
import type { User } from "../users";
import type { Model } from "./catalogue";
import { PARTNER_SELLER_ID, SELLER_ID } from "./people";
import type { Random } from "./random";
import { COLOR_WEIGHTS, describeItem, PLACES, subName } from "./words";

/** The default number of items from ordinary sellers. */
export const ORDINARY_ITEM_COUNT = 520;
const PARTNER_ITEM_COUNT = 12;

const STATUS_WEIGHTS = { PUBLISHED: 74, CONCLUDED: 5, PAID: 3, SOLD: 13, SOLD_EXTERNAL: 2, HIDE: 2, CANCELED: 1 };
const CONDITION_WEIGHTS = { SS: 14, S: 28, A: 34, B: 18, V: 6 };
const TRANSACTION_WEIGHTS = { DELIVERY: 55, DIRECT: 27, CONSIGNMENT: 18 };

const CONDITION_VALUE: Record<ItemCondition, number> = { SS: 1.08, S: 0.96, A: 0.82, B: 0.64, V: 0.5, UNKNOWN: 0.6 };

/** The prepared seller has at least one item in each status. */
const PREPARED_STATES: ItemStatus[] = [
  ...Array<ItemStatus>(9).fill("PUBLISHED"),
  ...Array<ItemStatus>(5).fill("SOLD"),
  "CONCLUDED",
  "CONCLUDED",
  "PAID",
  "PAID",
  "DRAFT",
  "DRAFT",
  "UNDER_REVIEW",
  "REJECTED",
  "SOLD_EXTERNAL",
  "HIDE",
  "CANCELED",
  "FAKE",
];

interface ItemSeed {
  models: Model[];
  people: User[];
  gallery: Gallery;
  random: Random;
  now: number;
  ordinaryItems: number;
}

export function seedItems({ models, people, gallery, random, now, ordinaryItems }: ItemSeed): Item[] {
  const ordinarySellers = people.filter(
    ({ id, sellerLevel }) => id !== SELLER_ID && id !== PARTNER_SELLER_ID && sellerLevel !== "UNRANKED",
  );
  const items: Item[] = [];

  function addItem(sellerId: string, status: ItemStatus) {
    // Favours the first models, which belong to the best known brands.
    const model = models[Math.floor(random.next() ** 1.4 * models.length)];
    if (!model) return;
    items.push(createItem({ id: itemId(items.length), sellerId, status, model, gallery, random, now }));
  }

  for (const status of PREPARED_STATES) addItem(SELLER_ID, status);
  for (let count = 0; count < ordinaryItems; count += 1) {
    const seller = random.pick(ordinarySellers);
    if (seller) addItem(seller.id, random.weighted(STATUS_WEIGHTS));
  }
  for (let count = 0; count < PARTNER_ITEM_COUNT; count += 1) {
    addItem(PARTNER_SELLER_ID, count % 4 === 3 ? "SOLD_EXTERNAL" : "PUBLISHED");
  }
  return items;
}

interface ItemParams {
  id: string;
  sellerId: string;
  status: ItemStatus;
  model: Model;
  gallery: Gallery;
  random: Random;
  now: number;
}

/** Items from abroad are sold only with inspection, and need a customs code. */
const FROM_ABROAD = new Set(["IT0000000055", "IT0000000258"]);

function createItem({ id, sellerId, status, model, gallery, random, now }: ItemParams): Item {
  const isExternal = sellerId === PARTNER_SELLER_ID;
  const { product, designer, kind } = model;
  const color = random.weighted(COLOR_WEIGHTS[topKind(kind)]);
  const condition = random.weighted(CONDITION_WEIGHTS);
  const randomType: TransactionType = isExternal ? "DIRECT" : random.weighted(TRANSACTION_WEIGHTS);
  const transactionType = FROM_ABROAD.has(id) ? "INSPECTION" : randomType;
  const isConsignment = transactionType === "CONSIGNMENT";
  const price = toThousands(model.price * CONDITION_VALUE[condition] * (0.9 + random.next() * 0.2));
  const createdAt = now - Math.floor(random.next() ** 2 * 120 * DAY) - random.between(1, 3600) * 1000;
  const isVintage = condition === "V";
  const boughtAt = createdAt - (isVintage ? 10 * YEAR : 0) - random.between(60, 1500) * DAY;
  const viewCount = Math.round(12 + random.next() ** 3 * 4200);

  const photos = Array.from({ length: random.between(4, 6) }, (_, shot) =>
    gallery.add(
      isExternal ? "EXTRA" : "ITEM",
      `${isExternal ? "US" : ""}${id}_${shot + 1}`,
      { type: "piece", kind, color, brand: designer.name, model: product.lineupId, shot },
      createdAt,
    ),
  );
  const [thumbnail, ...extraImages] = photos;
  const title = subName(model, color, random);
  const { description, shops, isPresent } = describeItem(kind, condition, random);
  const priceWhenBought = isPresent ? 0 : model.price * (isVintage ? 0.6 : 1);

  return {
    id,
    sellerId,
    designerId: designer.id,
    categoryId: product.categoryIds.at(-1),
    productId: product.id,
    lineupId: product.lineupId,
    name: product.name,
    subName: title,
    description,
    condition,
    status,
    rejectReason:
      status === "REJECTED" ? "정품을 확인할 수 있는 사진이 부족합니다. 안쪽 라벨 사진을 더해 주세요." : undefined,
    transactionType,
    locationDescription: transactionType === "DIRECT" ? random.pick(PLACES) : "",
    price,
    originPrice: random.chance(0.28) ? toThousands(price * (1.06 + random.next() * 0.24)) : undefined,
    isNegotiable: random.chance(0.4),
    whenToGetIt: dateInKorea(boughtAt),
    whereToGetIt: random.pick(shops),
    whenPurchasePrice: random.chance(0.7) ? toThousands(priceWhenBought * (1.1 + random.next() * 0.3)) : 0,
    colors: [color],
    thumbnail,
    extraImages,
    viewCount,
    followCount: Math.round(viewCount * (0.02 + random.next() * 0.07)),
    chatCount: Math.round(viewCount * 0.004),
    isInspected: isConsignment,
    isDeliveryFromVesk: isConsignment,
    isNoBuyerCommission: random.chance(0.12),
    isSeeAndBuy: isConsignment && random.chance(0.15),
    isConsignment,
    external: isExternal ? { articleId: String(4_100_000 + random.between(0, 99_999)) } : undefined,
    createdAt,
    updatedAt: createdAt,
    publishedAt: UNPUBLISHED.has(status) ? undefined : createdAt,
  };
}

function toThousands(amount: number): number {
  return Math.round(amount / 1000) * 1000;
}

function itemId(index: number): string {
  return serialId("IT", index + 1);
}
