/*
 * Turns a payable purchase into a paid one. startPayment checks the request against the price,
 * records the payments and sets the purchase to ACCEPTED and the item to CONCLUDED. If nothing is
 * left to collect, it finishes at once; otherwise receiveMoney does so later, directly or through
 * confirmAgencyPayment. Both ways end in completePayment, which marks purchase and item as PAID,
 * uses up coupon and points and sends the messages.
 */
import type { PgTypeEnum } from "@/api/graphql/enums";
import type { Bank } from "./banks";
import { announcePayment } from "./chatting";
import { MINUTE } from "./durations";
import { newId, randomDigits } from "./ids";
import { type Item, isSentByShop } from "./items";
import { requirePayable } from "./ordering";
import { notifyBuyerOrSeller } from "./orderNotifications";
import { paymentAttemptsOf } from "./payments";
import { spentEntry } from "./points";
import { discountFor } from "./promotions";
import { type Payment, type Purchase, priceOf } from "./purchases";
import { titledRefusal } from "./refusal";
import type { User } from "./users";
import type { World } from "./world";

/**
 * The limit applies to each card's part, not to the whole purchase. A part of exactly 50,000 can
 * be paid in instalments.
 */
export const MIN_INSTALMENT_AMOUNT = 50_000;

interface CardCharge {
  brandPayPaymentMethodId: string;
  amount: number;
  cardInstallmentPlan?: number | null;
  promotionDiscountCode?: string | null;
}

/**
 * The fields choose the way of paying: `splitRequests` with at least one entry comes first, then
 * `virtualBankAccountType`, and without either a single pending payment is created. The refund
 * fields matter only for a virtual account.
 */
export interface PaymentRequest {
  pgType: PgTypeEnum;
  personalCustomsCode?: string | null;
  userCouponId?: string | null;
  splitRequests?: CardCharge[] | null;
  virtualBankAccountType?: Bank | null;
  refundVirtualBankAccountType?: Bank | null;
  refundVirtualBankAccountNumber?: string | null;
  /** The total that the app has shown to the buyer. */
  totalPayAmount?: number | null;
}

/** Starts a payment. Registered cards are charged at once, all other payments stay pending. */
export function startPayment(world: World, buyer: User, purchaseId: string, request: PaymentRequest): Purchase {
  const purchase = requirePayable(world, buyer, purchaseId);
  const { item, total } = priceOf(world, purchase);
  if (item.transactionType === "INSPECTION" && !/^P\d{12}$/.test(request.personalCustomsCode ?? "")) {
    throw titledRefusal("결제에 실패했습니다.", "개인통관고유부호를 확인해 주세요.");
  }
  // A missing coupon may arrive as null but is stored as undefined, so null is converted before
  // the comparison.
  if ((request.userCouponId ?? undefined) !== purchase.couponId) {
    throw titledRefusal("결제에 실패했습니다.", "쿠폰이 주문과 다릅니다. 다시 선택해 주세요.");
  }

  // If paymentsFor throws, nothing has been assigned yet and the purchase keeps its earlier
  // payments. A total of 0 needs no payment and gets an empty list.
  Object.assign(purchase, {
    customsCode: request.personalCustomsCode || undefined,
    payments: total === 0 ? [] : paymentsFor(world, buyer, total, request),
  });
  // Refused payments are already stored at this point, but the purchase stays NEGOTIATING and the
  // item stays for sale. The next try replaces the list.
  const refused = purchase.payments.find(({ reason }) => reason);
  if (refused) throw titledRefusal("결제에 실패했습니다.", refused.reason ?? "");

  const now = Date.now();
  Object.assign(purchase, { status: "ACCEPTED", acceptedAt: now, updatedAt: now });
  item.status = "CONCLUDED";
  // For an empty list `every` is true, so a purchase that costs nothing is completed at once. A
  // single PENDING part keeps the whole purchase waiting.
  if (purchase.payments.every(({ status }) => status === "COMPLETED")) completePayment(world, purchase);
  return purchase;
}

function paymentsFor(world: World, buyer: User, total: number, request: PaymentRequest): Payment[] {
  const { pgType, splitRequests, virtualBankAccountType, totalPayAmount } = request;
  const amounts = splitRequests?.length ? splitRequests.map(({ amount }) => amount) : [totalPayAmount ?? total];
  // For a total of 120,000, parts of 70,000 and 50,000 pass, and 70,000 and 40,000 are refused.
  // Parts of 130,000 and -10,000 have the right sum but fail the first check. The list has at
  // least one amount, which `reduce` needs without a start value.
  if (amounts.some((amount) => amount <= 0) || amounts.reduce((sum, amount) => sum + amount) !== total) {
    throw titledRefusal("결제에 실패했습니다.", "결제 금액이 맞지 않습니다.");
  }
  if (splitRequests?.length)
    return voidIfAnyRefused(splitRequests.map((part) => chargeMethod(world, buyer, pgType, part)));
  if (virtualBankAccountType) return [openVirtualAccount(buyer, total, virtualBankAccountType, request)];
  return [createPayment(pgType, total)];
}

function createPayment(pgType: PgTypeEnum, amount: number): Payment {
  const now = Date.now();
  return { id: newId("PT"), status: "PENDING", amount, paidAmount: 0, pgType, createdAt: now, updatedAt: now };
}

/**
 * A refusal is returned as a `reason` instead of thrown, so that voidIfAnyRefused can also close
 * the other parts. An unknown payment method throws, which leaves the purchase unchanged.
 */
function chargeMethod(
  world: World,
  buyer: User,
  pgType: PgTypeEnum,
  { brandPayPaymentMethodId, amount, cardInstallmentPlan, promotionDiscountCode }: CardCharge,
): Payment {
  const method = world.accounts.getOrThrow(buyer.id).payMethods.find(({ id }) => id === brandPayPaymentMethodId);
  if (!method) throw titledRefusal("결제에 실패했습니다.", "등록된 결제 수단을 찾을 수 없습니다.");
  const months = cardInstallmentPlan ?? 0;
  const discount = discountFor(method.issuer, amount, promotionDiscountCode);
  const charged = { ...createPayment(pgType, amount), method, months, discount };
  if (months > 0 && (method.type !== "card" || amount < MIN_INSTALMENT_AMOUNT))
    return { ...charged, reason: "할부 불가" };
  // The limit is compared with the amount before the discount. With an amount of 100,000 and a
  // discount of 10,000, a limit of 95,000 is too low.
  if (amount > method.limit) return { ...charged, reason: "한도초과" };
  // A slow method stays PENDING with a `paidAmount` of 0 until receiveMoney completes it.
  return method.isSlow ? charged : { ...charged, status: "COMPLETED", paidAmount: amount - discount };
}

/**
 * Cards are charged one after the other. If one is refused, earlier charges are refunded and later ones are skipped.
 */
function voidIfAnyRefused(parts: Payment[]): Payment[] {
  const refusedIndex = parts.findIndex(({ reason }) => reason);
  if (refusedIndex < 0) return parts;
  // If the second of three parts is over its limit, all three become CLOSED. The first keeps its
  // `paidAmount`, the second its own reason, and the third gets 0 and "미결제". Earlier parts get no
  // reason, so startPayment finds the real refusal first.
  return parts.map((part, index) => ({
    ...part,
    status: "CLOSED",
    ...(index > refusedIndex && { paidAmount: 0, reason: "미결제" }),
  }));
}

function openVirtualAccount(buyer: User, amount: number, bank: Bank, request: PaymentRequest): Payment {
  const { refundVirtualBankAccountType, refundVirtualBankAccountNumber: number = "" } = request;
  // The default value covers only undefined, so null is handled separately. Hyphens are ignored
  // for the check, but the number is stored as it was entered.
  if (!refundVirtualBankAccountType || !/^\d{8,16}$/.test((number ?? "").replaceAll("-", ""))) {
    throw titledRefusal("환불 계좌를 확인해 주세요.", "은행과 계좌번호가 맞지 않습니다.");
  }
  return {
    ...createPayment(request.pgType, amount),
    virtualAccount: {
      bank,
      number: randomDigits(14),
      holder: "VESK",
      expireAt: Date.now() + 30 * MINUTE,
      refundTo: { bank: refundVirtualBankAccountType, number: number ?? "", holder: buyer.name },
    },
  };
}

/** The simulated agency does not ask for a card, so its payments show this one. */
const CARD_AT_AGENCY = { type: "card", name: "하나카드", number: "53271234****4821" } as const;

/** Marks a purchase as paid after checking its payment with the payment agency. */
export function confirmAgencyPayment(
  world: World,
  buyer: User,
  paymentId: string,
  agencyId: string,
  amount: number,
): Purchase {
  const purchase = world.purchases.all.find(({ payments }) => payments.some(({ id }) => id === paymentId));
  const pendingPayment = purchase?.payments.find(({ id }) => id === paymentId);
  // An unknown payment and another buyer's payment get the same refusal.
  if (!purchase || !pendingPayment || purchase.buyerId !== buyer.id)
    throw titledRefusal("결제 오류", "결제 정보를 찾을 수 없습니다.");
  const attempt = world.outside.payments.get(agencyId);
  // The agency's record must be paid, belong to this payment and have its amount. The amount
  // passed by the caller must match too.
  if (
    !attempt?.isPaid ||
    attempt.merchantUid !== paymentId ||
    attempt.amount !== pendingPayment.amount ||
    amount !== pendingPayment.amount
  ) {
    throw titledRefusal("결제 오류", "결제가 확인되지 않았습니다.");
  }
  // The id also tells chargesOf to take this charge from the agency's record, so that it is not
  // listed twice.
  pendingPayment.agencyId = agencyId;
  pendingPayment.method = { ...CARD_AT_AGENCY, name: attempt.wallet ?? CARD_AT_AGENCY.name };
  return receiveMoney(world, purchase);
}

/** Completes the purchase's pending payments, after a bank transfer or a payment at the agency. */
export function receiveMoney(world: World, purchase: Purchase): Purchase {
  if (purchase.status !== "ACCEPTED") throw titledRefusal("결제 오류", "결제를 기다리는 거래가 아닙니다.");
  // Parts that were charged earlier are included and get the same `paidAmount` again: the amount
  // less the discount.
  for (const waiting of purchase.payments) {
    const paidAmount = waiting.amount - (waiting.discount ?? 0);
    Object.assign(waiting, { status: "COMPLETED", paidAmount, updatedAt: Date.now() });
  }
  return completePayment(world, purchase);
}

/**
 * In each pair the first action is for the buyer and the second for the seller.
 */
const PAID_ACTIONS = {
  DELIVERY: ["BuyerPurchasePaid", "SellerPurchasePaid"],
  DIRECT: ["BuyerPurchasePaid", "SellerPurchasePaidWithDirectTransaction"],
  INSPECTION: ["BuyerPurchasePaidWithInspection", "SellerPurchasePaidWithInspection"],
} as const;

const shippingAdvice = (item: Item) =>
  isSentByShop(item) ? "베스크가 구매자에게 보내 드려요." : "48시간 안에 발송하고 운송장 번호를 등록해 주세요.";

/**
 * Once the purchase leaves ACCEPTED, its coupon and points are no longer reserved. The USED status
 * and the negative point entry take over, so neither can be spent a second time.
 */
function completePayment(world: World, purchase: Purchase): Purchase {
  const { item, coupon, points } = priceOf(world, purchase);
  const now = Date.now();
  Object.assign(purchase, { status: "PAID", paidAt: now, updatedAt: now });
  item.status = "PAID";
  if (coupon) coupon.status = "USED";
  const isDirect = purchase.transactionType === "DIRECT";
  const [toBuyer, toSeller] = PAID_ACTIONS[purchase.transactionType];
  notifyBuyerOrSeller(
    world,
    toBuyer,
    purchase,
    "결제가 완료되었어요",
    isDirect ? "약속한 곳에서 판매자를 만나 상품을 받으세요." : "상품이 발송되면 알려 드려요.",
  );
  notifyBuyerOrSeller(
    world,
    toSeller,
    purchase,
    "상품이 판매되었어요",
    isDirect ? "약속한 곳에서 구매자를 만나 상품을 전해 주세요." : shippingAdvice(item),
  );
  announcePayment(world, purchase);
  if (points > 0)
    world.accounts.getOrThrow(purchase.buyerId).points.unshift(spentEntry("포인트 사용", item.name, points));
  return purchase;
}

/** What the buyer was charged, including payments at the agency that the shop does not know of yet. */
export function chargesOf(world: World, purchase: Purchase) {
  // Only COMPLETED payments count, so the parts closed by voidIfAnyRefused do not appear as
  // charges.
  const direct = purchase.payments
    .filter(({ status, agencyId }) => status === "COMPLETED" && !agencyId)
    .map(({ amount, method, months, discount = 0 }) => ({ amount: amount - discount, by: method?.name, months }));
  const throughAgency = paymentAttemptsOf(world, purchase).flatMap(({ amount, isPaid }) => (isPaid ? { amount } : []));
  return [...direct, ...throughAgency];
}
