import { newId } from "./ids";
import type { Item, ItemStatus } from "./items";
import { notifyKeywordMatches } from "./keywordAlarms";
import { notify } from "./notifications";
import { refusal, titledRefusal } from "./refusal";
import type { User } from "./users";
import type { World } from "./world";

/** Items with these statuses are visible only to their seller. */
export const UNPUBLISHED: ReadonlySet<ItemStatus> = new Set(["DRAFT", "UNDER_REVIEW", "REJECTED"]);

export const isVisibleTo = (item: Item, viewer: User | undefined) =>
  !UNPUBLISHED.has(item.status) || item.sellerId === viewer?.id;

export function requireVisible(world: World, viewer: User | undefined, itemId: string): Item {
  const item = world.items.getOrThrow(itemId);
  if (isVisibleTo(item, viewer)) return item;
  throw refusal("Cannot read properties of undefined (reading 'id')");
}

const SOLD: ReadonlySet<ItemStatus> = new Set(["PAID", "SOLD"]);

export function requireOwnItem({ items }: World, seller: User, itemId: string): Item {
  const item = items.getOrThrow(itemId);
  if (item.sellerId === seller.id) return item;
  throw refusal("Forbidden resource");
}

/** Returns the seller's own item, or throws a refusal if it is sold or being bought. */
export function requireUnsold(world: World, seller: User, itemId: string): Item {
  const item = requireOwnItem(world, seller, itemId);
  if (item.status === "CONCLUDED") {
    throw titledRefusal(
      "지금은 수정 또는 삭제가 불가능합니다.",
      "구매자가 구매를 진행중입니다.\n잠시 후 다시 시도해 주세요.",
    );
  }
  if (SOLD.has(item.status)) {
    throw titledRefusal("상품을 수정할 수 없습니다.", "이미 판매된 상품입니다.");
  }
  return item;
}

/** Items with these statuses cannot be edited. */
const NO_LONGER_FOR_SALE: ReadonlySet<ItemStatus> = new Set(["SOLD_EXTERNAL", "CANCELED", "FAKE"]);

export function requireEditable(world: World, seller: User, itemId: string): Item {
  const item = requireUnsold(world, seller, itemId);
  if (!NO_LONGER_FOR_SALE.has(item.status)) return item;
  throw titledRefusal("상품을 수정할 수 없습니다.", "판매가 끝난 상품입니다.");
}

/** Returns the amount if it is a whole number of won and not below `min`. Throws a refusal otherwise. */
export function requireAmount(amount: number, min: number): number {
  if (Number.isSafeInteger(amount) && amount >= min) return amount;
  throw refusal("금액을 확인해 주세요.");
}

/** Notifies users with a matching keyword, and the seller's followers, of an item that has gone on sale. */
export function announceNewItem(world: World, item: Item): void {
  notifyKeywordMatches(world, item);
  const { id: sellerId, nickname } = world.users.getOrThrow(item.sellerId);
  const title = `${nickname}님의 새 상품이 등록되었어요`;
  for (const { id: userId, followedSellerIds } of world.users.all) {
    if (followedSellerIds.has(sellerId)) {
      notify(world, { userId, type: "ACTIVITY", title, body: item.name, itemId: item.id });
    }
  }
}

export function startDraft(world: World, seller: User): Item {
  const now = Date.now();
  return world.items.add({
    id: newId("IT"),
    sellerId: seller.id,
    name: "",
    subName: "",
    description: "",
    condition: "UNKNOWN",
    status: "DRAFT",
    transactionType: "DELIVERY",
    locationDescription: "",
    price: 0,
    isNegotiable: false,
    whenToGetIt: "",
    whereToGetIt: "",
    colors: [],
    extraImages: [],
    viewCount: 0,
    followCount: 0,
    chatCount: 0,
    isInspected: false,
    isDeliveryFromVesk: false,
    isNoBuyerCommission: false,
    isSeeAndBuy: false,
    isConsignment: false,
    createdAt: now,
    updatedAt: now,
  });
}
