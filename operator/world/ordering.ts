import type { PgTypeEnum, PurchaseTransactionTypeEnum } from "@/api/graphql/enums";
import { payablePoints } from "./accounts";
import type { Bank } from "./banks";
import { newId, newNumber } from "./ids";
import type { Item, ItemStatus } from "./items";
import { tell } from "./orderNotices";
import { spent } from "./points";
import { highestPoints, type Payment, type Purchase, priceOf, purchaseOf } from "./purchases";
import { Refusal, titledRefusal } from "./refusal";
import type { User } from "./users";
import type { World } from "./world";

const MINUTE = 60_000;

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
  if (world.items.need(purchase.itemId).sellerId === seller.id) return purchase;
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
    throw new Refusal("BAD_REQUEST", "직거래할 수 없는 상품입니다.");
  }
  if (transactionType !== "INSPECTION" && item.transactionType === "INSPECTION") {
    throw new Refusal("BAD_REQUEST", "검수 거래만 가능한 상품입니다.");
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

export interface PaymentRequest {
  pgType: PgTypeEnum;
  personalCustomsCode?: string | null;
  splitRequests?: { brandPayPaymentMethodId: string; amount: number }[] | null;
  virtualBankAccountType?: Bank | null;
  refundVirtualBankAccountType?: Bank | null;
  refundVirtualBankAccountNumber?: string | null;
  /** What the buyer was shown. */
  totalPayAmount?: number | null;
}

/** Starts the payment. Registered cards pay at once; everything else leaves a payment that waits for its money. */
export function startPayment(world: World, buyer: User, purchaseId: string, request: PaymentRequest): Purchase {
  const purchase = needOpen(world, buyer, purchaseId);
  const { item, total } = priceOf(world, purchase);
  needForSale(item);
  needOffered(item, purchase.transactionType);
  if (purchase.couponId) needCoupon(world, purchase, purchase.couponId);
  needPoints(world, purchase, purchase.points);

  Object.assign(purchase, {
    customsCode: request.personalCustomsCode || undefined,
    payments: total === 0 ? [] : paymentsFor(world, buyer, total, request),
  });
  const refused = purchase.payments.find(({ reason }) => reason);
  if (refused) throw titledRefusal("결제에 실패했습니다.", refused.reason ?? "");

  const now = Date.now();
  Object.assign(purchase, { status: "ACCEPTED", acceptedAt: now, updatedAt: now });
  item.status = "CONCLUDED";
  if (purchase.payments.every(({ status }) => status === "COMPLETED")) complete(world, purchase);
  return purchase;
}

function paymentsFor(world: World, buyer: User, total: number, request: PaymentRequest): Payment[] {
  const { pgType, splitRequests, virtualBankAccountType, totalPayAmount } = request;
  const amounts = splitRequests?.length ? splitRequests.map(({ amount }) => amount) : [totalPayAmount ?? total];
  if (amounts.some((amount) => amount <= 0) || amounts.reduce((sum, amount) => sum + amount) !== total) {
    throw titledRefusal("결제에 실패했습니다.", "결제 금액이 맞지 않습니다.");
  }
  if (splitRequests?.length) return splitRequests.map((part) => chargeMethod(world, buyer, pgType, part));
  if (virtualBankAccountType) return [openVirtualAccount(buyer, total, virtualBankAccountType, request)];
  return [payment(pgType, total)];
}

function payment(pgType: PgTypeEnum, amount: number): Payment {
  const now = Date.now();
  return { id: newId("PT"), status: "PENDING", amount, paidAmount: 0, pgType, createdAt: now, updatedAt: now };
}

function chargeMethod(
  world: World,
  buyer: User,
  pgType: PgTypeEnum,
  { brandPayPaymentMethodId, amount }: { brandPayPaymentMethodId: string; amount: number },
): Payment {
  const method = world.accounts.need(buyer.id).payMethods.find(({ id }) => id === brandPayPaymentMethodId);
  if (!method) throw titledRefusal("결제에 실패했습니다.", "등록된 결제 수단을 찾을 수 없습니다.");
  const charged = { ...payment(pgType, amount), method };
  return amount > method.limit
    ? { ...charged, reason: "한도초과" }
    : { ...charged, status: "COMPLETED", paidAmount: amount };
}

function openVirtualAccount(buyer: User, amount: number, bank: Bank, request: PaymentRequest): Payment {
  const { refundVirtualBankAccountType, refundVirtualBankAccountNumber: number = "" } = request;
  if (!refundVirtualBankAccountType || !/^\d{8,16}$/.test((number ?? "").replaceAll("-", ""))) {
    throw titledRefusal("환불 계좌를 확인해 주세요.", "은행과 계좌번호가 맞지 않습니다.");
  }
  return {
    ...payment(request.pgType, amount),
    virtualAccount: {
      bank,
      number: newNumber(14),
      holder: "VESK",
      expireAt: Date.now() + 30 * MINUTE,
      refundTo: { bank: refundVirtualBankAccountType, number: number ?? "", holder: buyer.name },
    },
  };
}

/** The payment agency says that one of the buyer's payments came through. */
export function confirmAgencyPayment(world: World, buyer: User, paymentId: string, agencyId: string): Purchase {
  const purchase = world.purchases.all.find(({ payments }) => payments.some(({ id }) => id === paymentId));
  const waiting = purchase?.payments.find(({ id }) => id === paymentId);
  if (!purchase || !waiting || purchase.buyerId !== buyer.id)
    throw titledRefusal("결제 오류", "결제 정보를 찾을 수 없습니다.");
  const attempt = world.outside.payments.get(agencyId);
  if (!attempt?.isPaid || attempt.merchantUid !== paymentId || attempt.amount !== waiting.amount) {
    throw titledRefusal("결제 오류", "결제가 확인되지 않았습니다.");
  }
  waiting.agencyId = agencyId;
  return receiveMoney(world, purchase);
}

/** All that the purchase was waiting for has come in: by transfer, or through the agency. */
export function receiveMoney(world: World, purchase: Purchase): Purchase {
  if (purchase.status !== "ACCEPTED") throw titledRefusal("결제 오류", "결제를 기다리는 거래가 아닙니다.");
  for (const waiting of purchase.payments) {
    Object.assign(waiting, { status: "COMPLETED", paidAmount: waiting.amount, updatedAt: Date.now() });
  }
  return complete(world, purchase);
}

function complete(world: World, purchase: Purchase): Purchase {
  const { item, coupon, points } = priceOf(world, purchase);
  const now = Date.now();
  Object.assign(purchase, { status: "PAID", paidAt: now, updatedAt: now });
  item.status = "PAID";
  if (coupon) coupon.status = "USED";
  tell(world, "seller", purchase, "상품이 판매되었어요", "48시간 안에 발송하고 운송장 번호를 등록해 주세요.");
  if (points > 0) world.accounts.need(purchase.buyerId).points.unshift(spent("포인트 사용", item.name, points));
  return purchase;
}
