import type { Address } from "./addresses";
import { DAY } from "./durations";
import { newId } from "./ids";
import type { ItemStatus } from "./items";
import { needOwn, needSale } from "./ordering";
import { tell } from "./orderNotices";
import { earned } from "./points";
import { type Delivery, earnedPoints, type Purchase, priceOf, REFUND_WINDOW } from "./purchases";
import { refusal, titledRefusal } from "./refusal";
import type { User } from "./users";
import type { World } from "./world";

const REFUNDS_A_DAY = 3;
const PENALTY_SHARE = 0.1;

/** Where parcels go that are inspected. */
export const INSPECTION_CENTRE: Address = {
  postalCode: "04782",
  roadAddress: "서울 성동구 연무장5가길 7",
  jibunAddress: "서울 성동구 성수동2가 314-37",
  englishAddress: "7, Yeonmujang 5ga-gil, Seongdong-gu",
  detail: "지하 1층 베스크랩",
  phoneNumber: "02-000-0000",
};

export const mayStillWithdraw = ({ status, paidAt = 0 }: Purchase) =>
  status === "PAID" && paidAt + REFUND_WINDOW > Date.now();

/** The buyer withdraws in the first minutes, and the item is on sale again. */
export function refund(world: World, buyer: User, purchaseId: string): Purchase {
  const purchase = needOwn(world, buyer, purchaseId);
  if (!mayStillWithdraw(purchase)) throw refusal("거래가 시작되어 취소가 불가합니다.");

  const withdrawnToday = world.purchases.all.filter(
    ({ buyerId, status, penalty, paidAt, closedAt = 0 }) =>
      buyerId === buyer.id && status === "CLOSED" && paidAt && !penalty && closedAt > Date.now() - DAY,
  );
  if (withdrawnToday.length >= REFUNDS_A_DAY) {
    throw refusal(`구매 취소는 하루에 최대 ${REFUNDS_A_DAY}회까지 가능합니다.`);
  }
  close(world, purchase, "PUBLISHED");
  tell(world, "SellerPurchaseCanceledByBuyer", purchase, "구매가 취소되었어요", "상품이 다시 판매 중으로 바뀌었어요.");
  return purchase;
}

/** The order comes to nothing: the buyer gets back what it was paid with. */
function close(world: World, purchase: Purchase, itemStatus: ItemStatus) {
  const { item, coupon, points } = priceOf(world, purchase);
  const now = Date.now();
  Object.assign(purchase, { status: "CLOSED", closedAt: now, updatedAt: now });
  item.status = itemStatus;
  if (coupon) coupon.status = "ACTIVE";
  if (points > 0) world.accounts.need(purchase.buyerId).points.unshift(earned("포인트 반환", item.name, points));
}

export const penaltyFor = (price: number) => Math.round((price * PENALTY_SHARE) / 100) * 100;

/** The same through the seller's fault. A first offence costs nothing. */
export function closeAgainstSeller(world: World, purchase: Purchase, reason: string) {
  const { sellerId, price } = world.items.need(purchase.itemId);
  const isFirst = !world.purchases.all.some(({ penalty }) => penalty?.userId === sellerId);
  purchase.penalty = { id: newId("PN"), userId: sellerId, reason, amount: isFirst ? 0 : penaltyFor(price) };
  close(world, purchase, reason === "FAKE_ITEM" ? "FAKE" : "HIDE");
  tell(
    world,
    "BuyerPurchaseCanceledBySellerLate",
    purchase,
    "거래가 취소되었어요",
    "결제하신 금액을 모두 환불해 드려요.",
  );
  tell(world, "SellerPenaltyImposed", purchase, "거래가 취소되었어요", "페널티가 부과되었어요.");
}

type Parcel = Pick<Delivery, "company" | "invoiceNumber">;

export function ship(
  world: World,
  seller: User,
  purchaseId: string,
  parcel: Parcel,
  choices: Pick<Purchase, "payoutId" | "returningAddressId">,
): Purchase {
  const purchase = needSale(world, seller, purchaseId);
  if (purchase.status !== "PAID" || purchase.transactionType === "DIRECT") {
    throw refusal("운송장 번호를 등록할 수 없는 거래입니다.");
  }
  if (mayStillWithdraw(purchase)) throw refusal("결제 5분 뒤 거래가 확정된 후 등록해 주세요.");

  const isInspected = purchase.transactionType === "INSPECTION";
  startLeg(purchase, isInspected ? "S2I" : "S2B", parcel);
  const next = isInspected ? "베스크랩에 도착하면 검수를 시작해요." : "상품을 받으면 구매를 확정해 주세요.";
  tell(world, "BuyerDeliveryS2BSent", purchase, "배송이 시작되었어요", next);
  return Object.assign(purchase, { ...choices, status: "ON_DELIVERY" });
}

/** The parcel has its number, and waits for the courier. */
export function startLeg(purchase: Purchase, type: Delivery["type"], parcel: Parcel) {
  const now = Date.now();
  purchase.deliveries.unshift({ type, ...parcel, status: "PENDING", createdAt: now, updatedAt: now });
  purchase.updatedAt = now;
}

/** A direct trade is over when the buyer says so; the seller may ask for it every half hour. */
export function requestConfirmation(world: World, seller: User, purchaseId: string): Purchase {
  const purchase = needSale(world, seller, purchaseId);
  if (purchase.transactionType !== "DIRECT" || purchase.status !== "PAID") {
    throw titledRefusal("구매 확정을 요청할 수 없습니다.", "결제가 끝난 직거래만 요청할 수 있습니다.");
  }
  if (purchase.confirmRequest === "PENDING") throw refusal("30분 뒤에 다시 요청할 수 있습니다.");
  tell(
    world,
    "BuyerNotifyPurchaseConfirmRequestNotification",
    purchase,
    "구매 확정 요청이 왔어요",
    "상품을 받으셨다면 구매를 확정해 주세요.",
  );
  return Object.assign(purchase, { confirmRequest: "PENDING", updatedAt: Date.now() });
}

/** The leg that leads to the buyer, once the order has come so far. */
export function legToBuyer({ status, deliveries: [leg] }: Purchase): Delivery | undefined {
  return status === "ON_DELIVERY" && (leg?.type === "S2B" || leg?.type === "I2B") ? leg : undefined;
}

export function confirm(world: World, buyer: User, purchaseId: string): Purchase {
  const purchase = needOwn(world, buyer, purchaseId);
  const leg = legToBuyer(purchase);
  const mayHaveIt =
    purchase.transactionType === "DIRECT" ? purchase.status === "PAID" : leg !== undefined && leg.status !== "PENDING";
  if (!mayHaveIt) throw titledRefusal("구매확정을 진행할 수 없습니다.", "구매확정 대상 상품이 아닙니다.");

  const { sellerId } = world.items.need(purchase.itemId);
  if (world.accounts.need(sellerId).payouts.length === 0) {
    throw refusal("판매자의 정산계좌를 찾을 수 없어 구매를 확정할 수 없습니다.");
  }
  conclude(world, purchase);
  return purchase;
}

/** The buyer has what was bought: the sale is final. */
export function conclude(world: World, purchase: Purchase) {
  const item = world.items.need(purchase.itemId);
  const now = Date.now();
  Object.assign(purchase, { status: "SOLD", closedAt: now, updatedAt: now });
  if (purchase.confirmRequest === "PENDING") purchase.confirmRequest = "COMPLETED";
  item.status = "SOLD";
  const points = earnedPoints(purchase, item);
  world.accounts.need(purchase.buyerId).points.unshift(earned("구매 적립", item.name, points));
  const action = purchase.transactionType === "DIRECT" ? "SellerDirectTransactionPurchaseSold" : "SellerPurchaseSold";
  tell(world, action, purchase, "구매가 확정되었어요", "정산 계좌로 판매 대금을 보내 드려요.");
}
