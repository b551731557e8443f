/*
 * Takes a purchase from its creation to the point where it may be paid, and back again when a
 * payment is withdrawn. The guards build on each other: the buyer's own, then unpaid, then
 * changeable, then payable, and each returns the purchase so that the caller continues with what
 * was checked. While a purchase is ACCEPTED, its item is kept from other buyers, and its points
 * and coupon are kept from the buyer's other purchases. Purchases and items are changed in place,
 * so their statuses have to move together.
 */
import type { PurchaseTransactionTypeEnum } from "@/api/graphql/enums";
import { payablePoints } from "./accounts";
import type { UserCoupon } from "./coupons";
import { newId } from "./ids";
import type { Item, ItemStatus } from "./items";
import { paymentAttemptsOf } from "./payments";
import { maxPoints, type Purchase, purchaseOf, sellerIdOf } from "./purchases";
import { refusal, titledRefusal } from "./refusal";
import type { User } from "./users";
import type { World } from "./world";

/**
 * A status without an entry gets the general text in requireForSale. CONCLUDED is the one state
 * here that withdrawPayment turns back into PUBLISHED.
 */
const NOT_FOR_SALE: Partial<Record<ItemStatus, string>> = {
  CONCLUDED: "다른 회원이 결제하고 있는 상품입니다.",
  PAID: "이미 판매된 상품입니다.",
  SOLD: "이미 판매된 상품입니다.",
  SOLD_EXTERNAL: "이미 판매된 상품입니다.",
  CANCELED: "삭제된 판매글입니다.",
};

function requireForSale(item: Item) {
  // A PUBLISHED item with a price of 0 is refused as well. It has no entry in NOT_FOR_SALE, so the
  // buyer sees the general text.
  if (item.status === "PUBLISHED" && item.price > 0) return;
  throw titledRefusal("구매할 수 없는 상품입니다.", NOT_FOR_SALE[item.status] ?? "판매 중인 상품이 아닙니다.");
}

/** Returns the buyer's purchase, or throws a refusal if it is paid or closed. */
function requireUnpaid(world: World, buyer: User, purchaseId: string): Purchase {
  const purchase = requireOwnPurchase(world, buyer, purchaseId);
  if (purchase.status === "NEGOTIATING" || purchase.status === "ACCEPTED") return purchase;
  throw titledRefusal("변경할 수 없습니다.", "이미 결제가 끝났거나 취소된 거래입니다.");
}

/**
 * The same for changes that affect the price. Cancels a payment that was started for the old price, except a virtual
 * account that waits for its deposit, because the buyer may be sending the old amount already.
 */
function requireChangeable(world: World, buyer: User, purchaseId: string): Purchase {
  const purchase = requireUnpaid(world, buyer, purchaseId);
  if (purchase.status === "NEGOTIATING") return purchase;
  // Such a payment ends only when the buyer calls cancelPayment directly or endExpiredAccounts
  // finds it overdue.
  if (purchase.payments.some(({ virtualAccount }) => virtualAccount)) {
    throw titledRefusal("변경할 수 없습니다.", "입금을 기다리는 가상계좌가 있습니다.");
  }
  return cancelPayment(world, buyer, purchaseId);
}

export function requireOwnPurchase(world: World, buyer: User, purchaseId: string): Purchase {
  const purchase = world.purchases.getOrThrow(purchaseId);
  if (purchase.buyerId === buyer.id) return purchase;
  throw titledRefusal("조회할 수 없습니다.", "본인의 구매 내역이 아닙니다.");
}

export function requireOwnSale(world: World, seller: User, purchaseId: string): Purchase {
  const purchase = world.purchases.getOrThrow(purchaseId);
  if (sellerIdOf(world, purchase) === seller.id) return purchase;
  throw titledRefusal("조회할 수 없습니다.", "본인의 판매 내역이 아닙니다.");
}

/** Returns the buyer's open purchase of the item, or creates one. */
export function getOrCreatePurchase(
  world: World,
  buyer: User,
  itemId: string,
  transactionType?: PurchaseTransactionTypeEnum | null,
): Purchase {
  // This comes before the checks of the item, so a buyer can reopen an existing purchase even when
  // the item is no longer for sale.
  const current = purchaseOf(world, buyer.id, itemId);
  if (current) return current;

  const item = world.items.getOrThrow(itemId);
  if (item.sellerId === buyer.id)
    throw titledRefusal("구매할 수 없는 상품입니다.", "판매자는 구매자가 될 수 없습니다.");
  requireForSale(item);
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

/** Cancels an unfinished payment. The buyer can then change the purchase, and others can buy the item. */
export const cancelPayment = (world: World, buyer: User, purchaseId: string): Purchase =>
  withdrawPayment(world, requireUnpaid(world, buyer, purchaseId));

/** Ends the virtual accounts that have not received their deposit in time. */
export function endExpiredAccounts(world: World) {
  // An account counts as expired from the exact moment of `expireAt`. One expired account is
  // enough to withdraw all payments of the purchase.
  const hasExpired = ({ status, payments }: Purchase) =>
    status === "ACCEPTED" &&
    payments.some(({ virtualAccount }) => virtualAccount && virtualAccount.expireAt <= Date.now());
  for (const purchase of world.purchases.all.filter(hasExpired)) withdrawPayment(world, purchase);
}

function withdrawPayment(world: World, purchase: Purchase): Purchase {
  // Only an ACCEPTED purchase holds its item. A NEGOTIATING one may point to an item that someone
  // else is paying for or has bought, and publishing that item would offer it again.
  if (purchase.status === "ACCEPTED") world.items.getOrThrow(purchase.itemId).status = "PUBLISHED";
  // Refunds what the payment agency has received so far.
  for (const attempt of paymentAttemptsOf(world, purchase)) attempt.isPaid = false;
  // The payments are cleared after the loop because paymentAttemptsOf finds the attempts through
  // the ids in this list. Coupon, points and address stay on the purchase for the next try.
  return Object.assign(purchase, { status: "NEGOTIATING", payments: [], acceptedAt: undefined, updatedAt: Date.now() });
}

export function chooseTransactionType(
  world: World,
  buyer: User,
  purchaseId: string,
  transactionType: PurchaseTransactionTypeEnum,
): Purchase {
  const purchase = requireChangeable(world, buyer, purchaseId);
  requireOffered(world.items.getOrThrow(purchase.itemId), transactionType);
  // The points were accepted for the earlier terms, so the buyer has to apply them again.
  return Object.assign(purchase, { transactionType, points: 0, updatedAt: Date.now() });
}

export function chooseAddress(
  world: World,
  buyer: User,
  purchaseId: string,
  address: Pick<Purchase, "shippingAddress" | "recipient">,
): Purchase {
  // The address does not affect the price, so requireUnpaid is enough here and a pending payment
  // continues.
  return Object.assign(requireUnpaid(world, buyer, purchaseId), address);
}

/** Throws a refusal if the item does not support the transaction type. */
function requireOffered(item: Item, transactionType: PurchaseTransactionTypeEnum) {
  if (transactionType === "DIRECT" && item.transactionType !== "DIRECT") {
    throw refusal("직거래할 수 없는 상품입니다.");
  }
  // An INSPECTION item accepts no other type, while a DIRECT item can also be delivered. The check
  // above has already refused DIRECT for an INSPECTION item.
  if (transactionType !== "INSPECTION" && item.transactionType === "INSPECTION") {
    throw refusal("검수 거래만 가능한 상품입니다.");
  }
}

export function applyPoints(world: World, buyer: User, purchaseId: string, wanted: number): Purchase {
  const purchase = requireChangeable(world, buyer, purchaseId);
  requirePoints(world, purchase, wanted);
  purchase.points = wanted;
  return purchase;
}

/** The buyer's other purchases with a pending payment. Their points and coupons are reserved. */
const otherPendingPurchases = (world: World, { id, buyerId }: Purchase) =>
  world.purchases.all.filter((other) => other.buyerId === buyerId && other.id !== id && other.status === "ACCEPTED");

/**
 * With 10,000 payable points, 3,000 reserved elsewhere and a maximum of 5,000 for this purchase,
 * 7,000 are free and 5,000 are allowed. Then 5,000 passes, while 5,001, -1 and 0.5 are refused. If
 * more is reserved than payable, the limit becomes 0 instead of negative, so using no points is
 * still accepted.
 */
function requirePoints(world: World, purchase: Purchase, wanted: number) {
  const reservedPoints = otherPendingPurchases(world, purchase).reduce((sum, { points }) => sum + points, 0);
  const free = payablePoints(world.accounts.getOrThrow(purchase.buyerId)) - reservedPoints;
  const allowed = Math.max(0, Math.min(free, maxPoints(world, purchase)));
  if (Number.isInteger(wanted) && wanted >= 0 && wanted <= allowed) return;
  throw titledRefusal("포인트를 사용할 수 없습니다.", `최대 ${allowed}P까지 사용할 수 있습니다.`);
}

export function applyCoupon(world: World, buyer: User, purchaseId: string, couponId?: string | null): Purchase {
  const purchase = requireChangeable(world, buyer, purchaseId);
  // A null or empty id skips the check and removes the current coupon. Either way the points
  // return to 0, because they were chosen for another price.
  if (couponId) requireCoupon(world, purchase, couponId);
  return Object.assign(purchase, { couponId: couponId || undefined, points: 0 });
}

export function canUseCoupon(world: World, purchase: Purchase, { id, userId, status, toAt }: UserCoupon): boolean {
  // The purchase itself is left out of the search, so its own coupon does not count as reserved
  // when requirePayable checks it again.
  const isReserved = otherPendingPurchases(world, purchase).some(({ couponId }) => couponId === id);
  return userId === purchase.buyerId && status === "ACTIVE" && toAt >= Date.now() && !isReserved;
}

function requireCoupon(world: World, purchase: Purchase, couponId: string) {
  if (canUseCoupon(world, purchase, world.coupons.getOrThrow(couponId))) return;
  throw titledRefusal("쿠폰을 사용할 수 없습니다.", "기간이 지났거나 이미 사용한 쿠폰입니다.");
}

/** Returns the purchase, or throws a refusal if it cannot be paid with its current terms. */
export function requirePayable(world: World, buyer: User, purchaseId: string): Purchase {
  // This must run before requireForSale. For an ACCEPTED purchase it withdraws the old payment and
  // publishes the item again; otherwise the buyer's own earlier try would make the item look
  // taken.
  const purchase = requireChangeable(world, buyer, purchaseId);
  const item = world.items.getOrThrow(purchase.itemId);
  requireForSale(item);
  requireOffered(item, purchase.transactionType);
  // Coupon and points were checked when they were chosen, but since then the coupon may have
  // expired or another purchase may have reserved them.
  if (purchase.couponId) requireCoupon(world, purchase, purchase.couponId);
  requirePoints(world, purchase, purchase.points);
  return purchase;
}
