import { transCommaNumber, wholeWon } from "@/ui/format/number";

interface Transaction {
  pgType?: string | null;
  amount?: number | null;
  paymentMethodCard?: { cardName?: string | null; cardNumber?: string | null } | null;
  paymentMethod?: { type?: string | null; name?: string | null; number?: string | null } | null;
}

export type Payments = readonly { paymentTxs: readonly Transaction[] }[];

/** What the buyer paid, in won. Points do not count. */
export function paidAmountText({ payAmount, payments }: { payAmount?: number | null; payments?: Payments | null }) {
  return wholeWon(payAmount || payments?.[0]?.paymentTxs[0]?.amount);
}

function convertPaymentMethodToString(type?: string | null): string {
  if (type === "CARD") return "카드";
  return type === "VIRTUAL_BANK_ACCOUNT" ? "은행 가상 계좌" : "은행";
}

const shortMethodWord = (type?: string | null) => (type === "CARD" ? "카드" : "은행");

function describe(transaction: Transaction | undefined, wordFor: typeof convertPaymentMethodToString): string {
  const { paymentMethodCard: card, paymentMethod: method } = transaction ?? {};
  if (card?.cardName) return `${card.cardName} ****-****-****-${card.cardNumber ?? ""}`;
  return method?.name ? `${method.name} ${wordFor(method.type)} ${method.number ?? ""}` : "";
}

const providers: Partial<Record<string, string>> = {
  IMPORT_TOSS_PAY: "토스 간편 결제",
  TOSS_PAYMENTS_TRANSFER: "토스 퀵 계좌이체",
};

interface Paid {
  payments?: Payments | null;
  usedVeskPointAmount?: number | null;
}

/**
 * What an order was paid with: a line for each part of a split payment. A first attempt may have left no trace, and
 * points can pay for a whole order.
 */
export function describePayments({ payments, usedVeskPointAmount }: Paid): string {
  const text = describeMoney(payments ?? []);
  return !text && usedVeskPointAmount ? `포인트 ${transCommaNumber(usedVeskPointAmount)}P` : text;
}

function describeMoney(payments: Payments): string {
  const wordFor = payments.length > 1 ? shortMethodWord : convertPaymentMethodToString;
  const linesOf = (attempt: number) =>
    payments
      .map(({ paymentTxs }) => describe(paymentTxs[attempt], wordFor))
      .filter(Boolean)
      .join("\n");
  return providers[payments[0]?.paymentTxs[0]?.pgType ?? ""] ?? (linesOf(0) || linesOf(1));
}
