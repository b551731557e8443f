import { roundedWon, transCommaNumber } from "@/ui/format/number";

interface Transaction {
  pgType?: string | null;
  amount?: number | null;
  paymentMethodCard?: { cardName?: string | null; cardNumber?: string | null } | null;
  paymentMethod?: { type?: string | null; name?: string | null; number?: string | null } | null;
}

export type Payments = readonly { paymentTxs: readonly Transaction[]; paidAmount?: number | null }[];

interface Paid {
  payAmount?: number | null;
  payments?: Payments | null;
}

const priceOf = ({ payAmount, payments }: Paid) => payAmount || payments?.[0]?.paymentTxs[0]?.amount;

/** Returns what the buyer paid, without points. */
export const paidAmountText = (order: Paid) => roundedWon(priceOf(order));

/** Returns what a cancelled order gives back. Less than the price if a card has granted an instant discount. */
export function refundAmountText(order: Paid) {
  const price = priceOf(order);
  const charged = order.payments?.reduce((sum, { paidAmount }) => sum + (paidAmount ?? 0), 0);
  return roundedWon(charged && price ? Math.min(charged, price) : price);
}

function convertPaymentMethodToString(type?: string | null): string {
  if (type === "CARD") return "카드";
  return type === "VIRTUAL_BANK_ACCOUNT" ? "은행 가상 계좌" : "은행";
}

const shortMethodName = (type?: string | null) => (type === "CARD" ? "카드" : "은행");

function describeTransaction(
  transaction: Transaction | undefined,
  methodName: typeof convertPaymentMethodToString,
): string {
  const { paymentMethodCard: card, paymentMethod: method } = transaction ?? {};
  if (card?.cardName) return `${card.cardName} ****-****-****-${card.cardNumber ?? ""}`;
  return method?.name ? `${method.name} ${methodName(method.type)} ${method.number ?? ""}` : "";
}

const providers: Partial<Record<string, string>> = {
  IMPORT_TOSS_PAY: "토스 간편 결제",
  TOSS_PAYMENTS_TRANSFER: "토스 퀵 계좌이체",
};

interface PaidOrder {
  payments?: Payments | null;
  usedVeskPointAmount?: number | null;
}

/**
 * Returns the payment methods of an order, with one line for each part of a split payment. An order that was paid only
 * with points has no payment method.
 */
export function describePayments({ payments, usedVeskPointAmount }: PaidOrder): string {
  const text = describePaymentMethods(payments ?? []);
  return !text && usedVeskPointAmount ? `포인트 ${transCommaNumber(usedVeskPointAmount)}P` : text;
}

function describePaymentMethods(payments: Payments): string {
  const provider = providers[payments[0]?.paymentTxs[0]?.pgType ?? ""];
  if (provider) return provider;
  const methodName = payments.length > 1 ? shortMethodName : convertPaymentMethodToString;
  const describeAttempt = (attempt: number) =>
    payments
      .map(({ paymentTxs }) => describeTransaction(paymentTxs[attempt], methodName))
      .filter(Boolean)
      .join("\n");
  // The first attempt may have no details.
  return describeAttempt(0) || describeAttempt(1);
}
