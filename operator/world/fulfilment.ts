/*
 * Carries a paid purchase to its end: refund, closing with a penalty, or shipment and
 * confirmation. The functions called by a buyer or seller first fetch the purchase through
 * `requireOwnPurchase` or `requireOwnSale`, then refuse what its state does not allow, and only
 * then change it. Both ways of canceling share `closePurchase`, while `completeSale` ends a
 * successful sale. Purchase and item are changed in place and have to stay in step, and the other
 * party is told through `notifyBuyerOrSeller`.
 */
import type { Address } from "./addresses";
import { DAY } from "./durations";
import { newId } from "./ids";
import type { ItemStatus } from "./items";
import { requireOwnPurchase, requireOwnSale } from "./ordering";
import { notifyBuyerOrSeller } from "./orderNotifications";
import { earnedEntry } from "./points";
import { type Delivery, earnedPoints, type Purchase, priceOf, REFUND_WINDOW } from "./purchases";
import { refusal, titledRefusal } from "./refusal";
import type { User } from "./users";
import type { World } from "./world";

const MAX_REFUNDS_PER_DAY = 3;
const PENALTY_RATE = 0.1;

/** Receives the parcels of purchases with inspection. */
export const INSPECTION_CENTRE: Address = {
  postalCode: "04782",
  roadAddress: "서울 성동구 연무장5가길 7",
  jibunAddress: "서울 성동구 성수동2가 314-37",
  englishAddress: "7, Yeonmujang 5ga-gil, Seongdong-gu",
  detail: "지하 1층 베스크랩",
  phoneNumber: "02-000-0000",
};

/**
 * A purchase without `paidAt` counts as paid at time 0, so its window is long over.
 */
export const canRefund = ({ status, paidAt = 0 }: Purchase) => status === "PAID" && paidAt + REFUND_WINDOW > Date.now();

/** Cancels a purchase within the refund window, and puts the item on sale again. */
export function refund(world: World, buyer: User, purchaseId: string): Purchase {
  const purchase = requireOwnPurchase(world, buyer, purchaseId);
  if (!canRefund(purchase)) throw refusal("거래가 시작되어 취소가 불가합니다.");

  // Counts the last 24 hours, not the calendar day. Purchases closed through the seller's fault do
  // not use up the buyer's limit, not even those with a free penalty, because a penalty of 0 is
  // still an object.
  const refundedToday = world.purchases.all.filter(
    ({ buyerId, status, penalty, paidAt, closedAt = 0 }) =>
      buyerId === buyer.id && status === "CLOSED" && paidAt && !penalty && closedAt > Date.now() - DAY,
  );
  if (refundedToday.length >= MAX_REFUNDS_PER_DAY) {
    throw refusal(`구매 취소는 하루에 최대 ${MAX_REFUNDS_PER_DAY}회까지 가능합니다.`);
  }
  closePurchase(world, purchase, "PUBLISHED");
  notifyBuyerOrSeller(
    world,
    "SellerPurchaseCanceledByBuyer",
    purchase,
    "구매가 취소되었어요",
    "상품이 다시 판매 중으로 바뀌었어요.",
  );
  return purchase;
}

/** Closes a purchase, and returns its coupon and points to the buyer. */
function closePurchase(world: World, purchase: Purchase, itemStatus: ItemStatus) {
  const { item, coupon, points } = priceOf(world, purchase);
  const now = Date.now();
  Object.assign(purchase, { status: "CLOSED", closedAt: now, updatedAt: now });
  item.status = itemStatus;
  if (coupon) coupon.status = "ACTIVE";
  if (points > 0)
    world.accounts.getOrThrow(purchase.buyerId).points.unshift(earnedEntry("포인트 반환", item.name, points));
}

/**
 * Rounds to the nearest 100: a price of 123,456 gives 12,345.6 and so a penalty of 12,300.
 */
export const penaltyFor = (price: number) => Math.round((price * PENALTY_RATE) / 100) * 100;

/** Closes a purchase through the seller's fault. The seller's first penalty is free. */
export function closeWithPenalty(world: World, purchase: Purchase, reason: string) {
  const { sellerId, price } = world.items.getOrThrow(purchase.itemId);
  // Has to be computed before this purchase gets its penalty, or the search would find that one
  // and no penalty would ever be free.
  const isFirst = !world.purchases.all.some(({ penalty }) => penalty?.userId === sellerId);
  // A free penalty is stored with the amount 0, so that the seller's next one is charged.
  purchase.penalty = { id: newId("PN"), userId: sellerId, reason, amount: isFirst ? 0 : penaltyFor(price) };
  closePurchase(world, purchase, reason === "FAKE_ITEM" ? "FAKE" : "HIDE");
  notifyBuyerOrSeller(
    world,
    "BuyerPurchaseCanceledBySellerLate",
    purchase,
    "거래가 취소되었어요",
    "결제하신 금액을 모두 환불해 드려요.",
  );
  notifyBuyerOrSeller(world, "SellerPenaltyImposed", purchase, "거래가 취소되었어요", "페널티가 부과되었어요.");
}

type Parcel = Pick<Delivery, "company" | "invoiceNumber">;

export function registerShipment(
  world: World,
  seller: User,
  purchaseId: string,
  parcel: Parcel,
  choices: Pick<Purchase, "payoutId" | "returningAddressId">,
): Purchase {
  const purchase = requireOwnSale(world, seller, purchaseId);
  if (purchase.status !== "PAID" || purchase.transactionType === "DIRECT") {
    throw refusal("운송장 번호를 등록할 수 없는 거래입니다.");
  }
  // While the buyer can still cancel, nothing may be shipped: a refund would put an item on sale
  // that is already on its way.
  if (canRefund(purchase)) throw refusal("결제 5분 뒤 거래가 확정된 후 등록해 주세요.");

  const isInspected = purchase.transactionType === "INSPECTION";
  addDelivery(purchase, isInspected ? "S2I" : "S2B", parcel);
  const next = isInspected ? "베스크랩에 도착하면 검수를 시작해요." : "상품을 받으면 구매를 확정해 주세요.";
  notifyBuyerOrSeller(world, "BuyerDeliveryS2BSent", purchase, "배송이 시작되었어요", next);
  // The purchase is ON_DELIVERY from here on, although its new delivery is still PENDING. The
  // buyer can confirm only after the delivery has left that state.
  return Object.assign(purchase, { ...choices, status: "ON_DELIVERY" });
}

/** Adds a delivery that the courier has not picked up yet. */
export function addDelivery(purchase: Purchase, type: Delivery["type"], parcel: Parcel) {
  const now = Date.now();
  // Newest first: `deliveryToBuyer` takes the first entry as the current one.
  purchase.deliveries.unshift({ type, ...parcel, status: "PENDING", createdAt: now, updatedAt: now });
  purchase.updatedAt = now;
}

/** Asks the buyer to confirm a direct trade. Possible every 30 minutes. */
export function requestConfirmation(world: World, seller: User, purchaseId: string): Purchase {
  const purchase = requireOwnSale(world, seller, purchaseId);
  if (purchase.transactionType !== "DIRECT" || purchase.status !== "PAID") {
    throw titledRefusal("구매 확정을 요청할 수 없습니다.", "결제가 끝난 직거래만 요청할 수 있습니다.");
  }
  // No time is measured here. A new request is refused for as long as the last one is PENDING.
  if (purchase.confirmRequest === "PENDING") throw refusal("30분 뒤에 다시 요청할 수 있습니다.");
  notifyBuyerOrSeller(
    world,
    "BuyerNotifyPurchaseConfirmRequestNotification",
    purchase,
    "구매 확정 요청이 왔어요",
    "상품을 받으셨다면 구매를 확정해 주세요.",
  );
  return Object.assign(purchase, { confirmRequest: "PENDING", updatedAt: Date.now() });
}

/** The current delivery, if it goes to the buyer. */
export function deliveryToBuyer({ status, deliveries: [delivery] }: Purchase): Delivery | undefined {
  // A parcel on its way to the inspection (S2I) gives undefined, so an inspected purchase cannot
  // be confirmed before its I2B delivery.
  return status === "ON_DELIVERY" && (delivery?.type === "S2B" || delivery?.type === "I2B") ? delivery : undefined;
}

export function confirmPurchase(world: World, buyer: User, purchaseId: string): Purchase {
  const purchase = requireOwnPurchase(world, buyer, purchaseId);
  const delivery = deliveryToBuyer(purchase);
  // A direct trade has no parcel to wait for, so payment is enough. Otherwise the parcel has to be
  // on its way at least.
  const canConfirm =
    purchase.transactionType === "DIRECT"
      ? purchase.status === "PAID"
      : delivery !== undefined && delivery.status !== "PENDING";
  if (!canConfirm) throw titledRefusal("구매확정을 진행할 수 없습니다.", "구매확정 대상 상품이 아닙니다.");

  const { sellerId } = world.items.getOrThrow(purchase.itemId);
  // Checked before `completeSale`, so that a refusal leaves the purchase and the item unchanged.
  if (world.accounts.getOrThrow(sellerId).payouts.length === 0) {
    throw refusal("판매자의 정산계좌를 찾을 수 없어 구매를 확정할 수 없습니다.");
  }
  completeSale(world, purchase);
  return purchase;
}

/** Completes the sale after the buyer's confirmation. */
export function completeSale(world: World, purchase: Purchase) {
  const item = world.items.getOrThrow(purchase.itemId);
  const now = Date.now();
  Object.assign(purchase, { status: "SOLD", closedAt: now, updatedAt: now });
  if (purchase.confirmRequest === "PENDING") purchase.confirmRequest = "COMPLETED";
  item.status = "SOLD";
  const points = earnedPoints(purchase, item);
  world.accounts.getOrThrow(purchase.buyerId).points.unshift(earnedEntry("구매 적립", item.name, points));
  const action = purchase.transactionType === "DIRECT" ? "SellerDirectTransactionPurchaseSold" : "SellerPurchaseSold";
  notifyBuyerOrSeller(world, action, purchase, "구매가 확정되었어요", "정산 계좌로 판매 대금을 보내 드려요.");
}
