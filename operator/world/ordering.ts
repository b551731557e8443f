import type { PurchaseTransactionTypeEnum } from "@/api/graphql/enums";
import { payablePoints } from "./accounts";
import { newId } from "./ids";
import type { Item, ItemStatus } from "./items";
import { attemptsAt } from "./payments";
import { highestPoints, type Purchase, purchaseOf, sellerIdOf } from "./purchases";
import { refusal, titledRefusal } from "./refusal";
import type { User } from "./users";
import type { World } from "./world";

const NOT_FOR_SALE: Partial<Record<ItemStatus, string>> = {
  CONCLUDED: "다른 회원이 결제하고 있는 상품입니다.",
  PAID: "이미 판매된 상품입니다.",
  SOLD: "이미 판매된 상품입니다.",
  SOLD_EXTERNAL: "이미 판매된 상품입니다.",
  CANCELED: "삭제된 판매글입니다.",
};

function needForSale(item: Item) {
  if (item.status === "PUBLISHED" && item.price > 0) return;
  throw titledRefusal("구매할 수 없는 상품입니다.", NOT_FOR_SALE[item.status] ?? "판매 중인 상품이 아닙니다.");
}

/** The buyer's purchase, for as long as nothing has been paid. */
function needUnpaid(world: World, buyer: User, purchaseId: string): Purchase {
  const purchase = needOwn(world, buyer, purchaseId);
  if (purchase.status === "NEGOTIATING" || purchase.status === "ACCEPTED") return purchase;
  throw titledRefusal("변경할 수 없습니다.", "이미 결제가 끝났거나 취소된 거래입니다.");
}

/**
 * The same while its terms can be chosen. A payment that was begun on other terms is given up, except for an account
 * that waits for a deposit: the buyer may be sending the old sum already.
 */
function needOpen(world: World, buyer: User, purchaseId: string): Purchase {
  const purchase = needUnpaid(world, buyer, purchaseId);
  if (purchase.status === "NEGOTIATING") return purchase;
  if (purchase.payments.some(({ virtualAccount }) => virtualAccount && virtualAccount.expireAt > Date.now())) {
    throw titledRefusal("변경할 수 없습니다.", "입금을 기다리는 가상계좌가 있습니다.");
  }
  return withdraw(world, buyer, purchaseId);
}

export function needOwn(world: World, buyer: User, purchaseId: string): Purchase {
  const purchase = world.purchases.need(purchaseId);
  if (purchase.buyerId === buyer.id) return purchase;
  throw titledRefusal("조회할 수 없습니다.", "본인의 구매 내역이 아닙니다.");
}

export function needSale(world: World, seller: User, purchaseId: string): Purchase {
  const purchase = world.purchases.need(purchaseId);
  if (sellerIdOf(world, purchase) === seller.id) return purchase;
  throw titledRefusal("조회할 수 없습니다.", "본인의 판매 내역이 아닙니다.");
}

/** Gives back the purchase that the buyer has of the item already, else opens one. */
export function openPurchase(
  world: World,
  buyer: User,
  itemId: string,
  transactionType?: PurchaseTransactionTypeEnum | null,
): Purchase {
  const current = purchaseOf(world, buyer.id, itemId);
  if (current) return current;

  const item = world.items.need(itemId);
  if (item.sellerId === buyer.id)
    throw titledRefusal("구매할 수 없는 상품입니다.", "판매자는 구매자가 될 수 없습니다.");
  needForSale(item);
  const now = Date.now();
  return world.purchases.add({
    id: newId("PU"),
    itemId,
    buyerId: buyer.id,
    status: "NEGOTIATING",
    transactionType: transactionType ?? (item.transactionType === "INSPECTION" ? "INSPECTION" : "DELIVERY"),
    points: 0,
    payments: [],
    deliveries: [],
    confirmRequest: "NONE",
    createdAt: now,
    updatedAt: now,
  });
}

/** Gives up a payment that was not completed: the terms can be chosen anew, and others may buy the item. */
export function withdraw(world: World, buyer: User, purchaseId: string): Purchase {
  const purchase = needUnpaid(world, buyer, purchaseId);
  if (purchase.status === "ACCEPTED") world.items.need(purchase.itemId).status = "PUBLISHED";
  // What the agency has taken for it meanwhile goes back to the buyer.
  for (const attempt of attemptsAt(world, purchase)) attempt.isPaid = false;
  return Object.assign(purchase, { status: "NEGOTIATING", payments: [], acceptedAt: undefined, updatedAt: Date.now() });
}

export function chooseTransactionType(
  world: World,
  buyer: User,
  purchaseId: string,
  transactionType: PurchaseTransactionTypeEnum,
): Purchase {
  const purchase = needOpen(world, buyer, purchaseId);
  needOffered(world.items.need(purchase.itemId), transactionType);
  return Object.assign(purchase, { transactionType, points: 0, updatedAt: Date.now() });
}

export function chooseAddress(
  world: World,
  buyer: User,
  purchaseId: string,
  address: Pick<Purchase, "shippingAddress" | "recipient">,
): Purchase {
  return Object.assign(needUnpaid(world, buyer, purchaseId), address);
}

/** Whether the item is traded in that way. */
function needOffered(item: Item, transactionType: PurchaseTransactionTypeEnum) {
  if (transactionType === "DIRECT" && item.transactionType !== "DIRECT") {
    throw refusal("직거래할 수 없는 상품입니다.");
  }
  if (transactionType !== "INSPECTION" && item.transactionType === "INSPECTION") {
    throw refusal("검수 거래만 가능한 상품입니다.");
  }
}

export function usePoints(world: World, buyer: User, purchaseId: string, wanted: number): Purchase {
  const purchase = needOpen(world, buyer, purchaseId);
  needPoints(world, purchase, wanted);
  purchase.points = wanted;
  return purchase;
}

/** The buyer's other purchases that wait for their money: what those use is spoken for. */
const waitingBeside = (world: World, { id, buyerId }: Purchase) =>
  world.purchases.all.filter((other) => other.buyerId === buyerId && other.id !== id && other.status === "ACCEPTED");

function needPoints(world: World, purchase: Purchase, wanted: number) {
  const spokenFor = waitingBeside(world, purchase).reduce((sum, { points }) => sum + points, 0);
  const free = payablePoints(world.accounts.need(purchase.buyerId)) - spokenFor;
  const allowed = Math.max(0, Math.min(free, highestPoints(world, purchase)));
  if (Number.isInteger(wanted) && wanted >= 0 && wanted <= allowed) return;
  throw titledRefusal("포인트를 사용할 수 없습니다.", `최대 ${allowed}P까지 사용할 수 있습니다.`);
}

export function applyCoupon(world: World, buyer: User, purchaseId: string, couponId?: string | null): Purchase {
  const purchase = needOpen(world, buyer, purchaseId);
  if (couponId) needCoupon(world, purchase, couponId);
  return Object.assign(purchase, { couponId: couponId || undefined, points: 0 });
}

function needCoupon(world: World, purchase: Purchase, couponId: string) {
  const { userId, status, toAt } = world.coupons.need(couponId);
  const isSpokenFor = waitingBeside(world, purchase).some((other) => other.couponId === couponId);
  if (userId === purchase.buyerId && status === "ACTIVE" && toAt >= Date.now() && !isSpokenFor) return;
  throw titledRefusal("쿠폰을 사용할 수 없습니다.", "기간이 지났거나 이미 사용한 쿠폰입니다.");
}

/** The purchase, if it can still be paid on the terms that it holds. */
export function needPayable(world: World, buyer: User, purchaseId: string): Purchase {
  const purchase = needOpen(world, buyer, purchaseId);
  const item = world.items.need(purchase.itemId);
  needForSale(item);
  needOffered(item, purchase.transactionType);
  if (purchase.couponId) needCoupon(world, purchase, purchase.couponId);
  needPoints(world, purchase, purchase.points);
  return purchase;
}
