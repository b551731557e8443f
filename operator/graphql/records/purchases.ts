/*
 * Turns a stored purchase into the record that the GraphQL operations answer with. The amounts
 * come from `priceOf` and `commissionOn`, and payments pass through `transactionRecord`, which
 * flattens them into the fields the app reads. Who is asking decides what is included: anyone but
 * the buyer gets payments without account details and no customs code. Fields that need a search
 * or another record are left as functions, so building the record does not run them.
 */
import { getNowTimeFormat } from "@/ui/format/time";
import { formatAmount } from "../../world/amounts";
import { BANK_NAMES } from "../../world/banks";
import { commissionOn } from "../../world/commission";
import { INSPECTION_CENTRE } from "../../world/fulfilment";
import {
  BUYER_COMMISSION_RATE,
  earnedPoints,
  inspectionFee,
  maxPoints,
  type Payment,
  type Purchase,
  priceOf,
  REFUND_WINDOW,
} from "../../world/purchases";
import type { World } from "../../world/world";
import type { GraphqlContext } from "../context";
import { itemRecord } from "./items";
import { userRecord } from "./users";

const price = (amount: number) => ({ currencyType: "KRW", amount });

const GENERAL_METHODS = ["IAMPORT_CARD", "IAMPORT_NAVER_PAY", "IAMPORT_KAKAO_PAY", "IAMPORT_KB_PAY", "IAMPORT_PAYCO"];
const OWN_METHODS = [
  "TOSSPAYMENTS_BRAND_PAY",
  "TOSSPAYMENTS_BRAND_PAY_SPLIT",
  "TOSSPAYMENTS_VIRTUAL_BANK",
  "TOSSPAYMENTS_BANK_ACCOUNT_TRANSFER",
];

/**
 * Throws if the buyer is not in the world, so a purchase must not outlive its user entry. Deleted
 * users are expected to stay there with the status "DELETED", which the `buyer` field relies on.
 */
export function purchaseRecord(purchase: Purchase, context: GraphqlContext) {
  const { world, visitor } = context;
  const buyer = world.users.getOrThrow(purchase.buyerId);
  // A signed-out visitor has no id, so the comparison fails and they get the same restricted view
  // as a seller.
  const isBuyer = visitor?.id === buyer.id;
  // Filtered once here, because both `pendingPaymentTx` and `payments` are built from this list.
  // Building either of them from `purchase.payments` would bring the buyer's accounts back for the
  // seller.
  const payments = isBuyer ? purchase.payments : purchase.payments.map(withoutAccounts);
  const { item, commission, inspection, points, total } = priceOf(world, purchase);
  const lines = priceLines(world, purchase);
  // This is the seller's side: what they pay and what is settled to them. The `commission` from
  // `priceOf` above is the buyer's and is part of `total`, so the two must not be mixed up.
  const sale = commissionOn(world, item);
  // Both negotiation fields share this object. It states the item's own price with a count of 0.
  const negotiation = { price: price(item.price), negotiatedAt: purchase.createdAt, count: 0 };
  return {
    id: purchase.id,
    status: purchase.status,
    transactionType: purchase.isUntyped ? undefined : purchase.transactionType,
    needInspection: purchase.transactionType === "INSPECTION",
    isNegotiable: item.isNegotiable,
    isFirstPaidPurchase: () => isFirstPaid(world, purchase),
    chattedWithSeller: () => hasChatted(world, purchase),
    createdAt: purchase.createdAt,
    updatedAt: purchase.updatedAt,
    acceptedAt: purchase.acceptedAt,
    paidAt: purchase.paidAt,
    closedAt: purchase.closedAt,
    // A deleted buyer has no profile to show, but the chat id below is still given.
    buyer: () => (buyer.status === "DELETED" ? undefined : userRecord(buyer, context)),
    buyerSendbirdId: purchase.buyerId,
    sellerSendbirdId: item.sellerId,
    item: () => itemRecord(item, context),
    personalCustomsCode: isBuyer ? purchase.customsCode : undefined,

    payAmount: total,
    priceDescriptionLines: lines,
    priceDescriptionLinesV2: lines,
    commissionPrice: price(commission),
    inspectionPrice: price(inspection),
    buyerNegotiationCommissionPrice: price(commission),
    sellerNegotiationCommissionPrice: price(sale.full),
    buyerNegotiation: negotiation,
    sellerNegotiation: negotiation,
    userCouponId: purchase.couponId,
    usedVeskPointAmount: points,
    payableVeskPointAmount: maxPoints(world, purchase),
    willBeEarnedVeskPointAmount: earnedPoints(purchase, item),
    calculateWillBeEarnedVeskPointAmount: pointsText(purchase, earnedPoints(purchase, item)),

    allowedPaymentMethods: [...GENERAL_METHODS, ...OWN_METHODS],
    pendingPaymentTx: payments.filter(isPending).map(transactionRecord),
    payments: payments.map((payment) => ({ ...payment, paymentTxs: [transactionRecord(payment)] })),
    impUid: purchase.payments.find(({ agencyId }) => agencyId)?.agencyId,

    shippingAddress:
      !isBuyer && purchase.transactionType === "INSPECTION" ? INSPECTION_CENTRE : purchase.shippingAddress,
    shippingAddressName: purchase.recipient,
    buyerDeliveryName: purchase.recipient,
    deliveries: purchase.status === "NEGOTIATING" ? undefined : purchase.deliveries,
    inspection: purchase.inspection,
    penalty: purchase.penalty && { ...purchase.penalty, penaltyReason: purchase.penalty.reason },
    refundButtonStatus: purchase.status === "PAID" ? "ACTIVE" : "INACTIVE",
    refundExpriedAt: purchase.paidAt && purchase.paidAt + REFUND_WINDOW,
    isRequestedConfirmIn30Minute: purchase.confirmRequest,

    settlementAmount: sale.settlement,
    sellerCommissionPrice: price(sale.full),
    sellerDiscountCommissionPrice: price(sale.discount),
  };
}

/** Undefined for cancelled purchases, because they earn no points. */
function pointsText({ status }: Purchase, points: number) {
  if (status === "CLOSED") return undefined;
  // A completed sale says that the points came with the confirmation, any other open purchase that
  // they will come with it. The text contains a bold tag, so it has to be shown as markup.
  return `${status === "SOLD" ? "구매 확정으로" : "구매 확정 시"} <b>${formatAmount(points)}P</b> 적립`;
}

/** Removes the buyer's card and bank account, which the seller must not see. */
const withoutAccounts = (payment: Payment): Payment => ({ ...payment, method: undefined, virtualAccount: undefined });

/**
 * A payment with a failure reason is not waiting any more, even if its stored status is still
 * "PENDING". `transactionRecord` reports the same payment as "FAILED".
 */
const isPending = ({ status, reason }: Payment) => status === "PENDING" && !reason;

/**
 * Method, account and reason are taken out first, so the spread copies only the remaining fields.
 * The status must come after the spread, or the stored one would win over "FAILED". After
 * `withoutAccounts`, the account fields below simply become undefined, so buyer and seller can
 * share this function.
 */
function transactionRecord({ method, virtualAccount, reason, ...payment }: Payment) {
  return {
    ...payment,
    status: reason ? "FAILED" : payment.status,
    paymentMethod: methodRecord({ method, virtualAccount }),
    paymentMethodCard:
      method?.type === "card" ? { cardName: method.name, cardNumber: method.number.slice(-4) } : undefined,
    virtualBankAccountType: virtualAccount?.bank,
    virtualBankAccountNumber: virtualAccount?.number,
    virtualBankAccountExpireAt: virtualAccount?.expireAt,
    refundVirtualBankAccountType: virtualAccount?.refundTo.bank,
    refundVirtualBankAccountNumber: virtualAccount?.refundTo.number,
    refundVirtualBankAccountHolder: virtualAccount?.refundTo.holder,
  };
}

/**
 * A virtual account wins over a method. With neither, as in the seller's view, the result is
 * undefined.
 */
function methodRecord({ method, virtualAccount }: Pick<Payment, "method" | "virtualAccount">) {
  if (virtualAccount) {
    // The bank's name loses the word for "bank" only at its end, so "국민은행" becomes "국민".
    return {
      type: "VIRTUAL_BANK_ACCOUNT",
      name: BANK_NAMES[virtualAccount.bank].replace(/은행$/, ""),
      number: virtualAccount.number,
    };
  }
  return (
    method && {
      type: method.type === "card" ? "CARD" : "TRANSFER_BANK_ACCOUNT",
      name: method.name,
      number: method.number,
    }
  );
}

/**
 * One row of the price table. Values are finished text, so nothing should calculate with them.
 */
interface PriceLine {
  key: string;
  value: string;
  caution?: string;
  information?: string;
  /** Absent instead of false, because the app strikes the price through for any value. */
  isLineDraw?: true;
}

/**
 * Uses the same `priceOf` as the total, so the rows and the amount to pay come from one
 * calculation. The order of the pushes is the order of the rows, and reductions carry their minus
 * sign in the text.
 */
function priceLines(world: World, purchase: Purchase): PriceLine[] {
  const { item, commission, inspection, coupon, discount, points } = priceOf(world, purchase);
  // A waived commission is 0, so the second row shows the usual amount instead and marks it as
  // struck through. The rate is a percentage and the result is rounded to tens: with a rate of 3,
  // a price of 123,456 gives 370.368, then 370, then 3,700.
  const lines: PriceLine[] = [
    { key: "상품 금액", value: formatAmount(item.price) },
    {
      key: "안심구매 수수료",
      value: formatAmount(commission || Math.round((item.price * BUYER_COMMISSION_RATE) / 1000) * 10),
      information: String(BUYER_COMMISSION_RATE),
      isLineDraw: commission === 0 ? true : undefined,
    },
  ];
  if (purchase.transactionType === "INSPECTION") {
    // The regular fee is passed along even if this purchase pays nothing, so the app can show it
    // beside "무료".
    const information = formatAmount(inspectionFee(item));
    lines.push({ key: "정품 검수비", value: inspection ? formatAmount(inspection) : "무료", information });
  }
  if (coupon) lines.push({ key: coupon.name, value: `-${formatAmount(discount)}` });
  if (points > 0) lines.push({ key: "포인트 사용", value: `-${formatAmount(points)}` });
  if (purchase.paidAt) {
    lines.push({ key: "거래 일시", value: getNowTimeFormat(purchase.paidAt) });
  }
  return lines;
}

/**
 * Only messages from the buyer count, so a room in which just the seller wrote gives false, as
 * does a purchase without a room.
 */
function hasChatted(world: World, { id, buyerId }: Purchase): boolean {
  const room = world.chatRooms.all.find(({ purchaseId }) => purchaseId === id);
  return room?.chats.some(({ senderId }) => senderId === buyerId) ?? false;
}

function isFirstPaid(world: World, { id, buyerId }: Purchase): boolean {
  // Counts every purchase of the buyer that has a payment date, whatever its status is now. Once a
  // second one is paid, the answer becomes false for the first one too. An unpaid purchase is
  // never in the list.
  const paid = world.purchases.all.filter((purchase) => purchase.buyerId === buyerId && purchase.paidAt);
  return paid.length === 1 && paid[0]?.id === id;
}
