import { splitPromotion } from "@/features/payment/brandPay/promotions";
import { INSTALLMENTS_FROM } from "@/features/payment/installments";
import { failureReason } from "@/features/payment/purchase/failureReason";
import type { BrandPayMethod, CardPromotion, SplitPayOutcome } from "@/state/buying/brandPay";

/** No card can be charged less. */
export const LEAST_PART = 100;

/** One card's or account's part of a split payment. */
export interface SplitPayRow {
  method: BrandPayMethod;
  isSelected: boolean;
  /** 0: not used. */
  amount: number;
  installment: number;
}

export const firstRows = (methods: BrandPayMethod[]): SplitPayRow[] =>
  methods.map((method, place) => ({ method, isSelected: place < 2, amount: 0, installment: 0 }));

const bankOf = ({ method }: SplitPayRow) => method.cardType || method.bankType || "";

const usedRows = (rows: SplitPayRow[]) => rows.filter(({ amount }) => amount > 0);

export const sumOf = (rows: SplitPayRow[]) => rows.reduce((sum, { amount }) => sum + amount, 0);

/** An emptied field keeps its months, for the amount that is about to be typed. */
export function withAmount(row: SplitPayRow, amount: number): SplitPayRow {
  return { ...row, amount, installment: amount > 0 && amount < INSTALLMENTS_FROM ? 0 : row.installment };
}

export function splitRequestsOf(rows: SplitPayRow[], promotions: CardPromotion[]) {
  return usedRows(rows).map((row) => ({
    cardInstallmentPlan: row.installment,
    brandPayPaymentMethodId: row.method.id,
    amount: row.amount,
    promotionDiscountCode: splitPromotion(promotions, bankOf(row), row.amount)?.discountCode,
  }));
}

/** The first card that has a promotion at all speaks for the whole payment. */
export function hasPromotionEnded(rows: SplitPayRow[], promotions: CardPromotion[]): boolean {
  const first = rows.map((row) => promotions.find(({ cardName }) => cardName === bankOf(row))).find(Boolean);
  return first !== undefined && first.balance <= 0;
}

interface Payment {
  paidAmount: number;
  reason?: string | null;
}

function outcomeOf(payment: Payment): Pick<SplitPayOutcome, "type" | "message"> {
  if (payment.paidAmount !== 0) return { type: "success", message: "결제 성공" };
  const reason = failureReason(payment);
  if (!reason) return { message: "미결제" };
  // Such a reason is the provider's own technical text.
  return { type: "failed", message: reason.includes("Request") ? "결제 실패 " : `결제 실패 (${reason})` };
}

/** How each part fared. The server keeps one payment for each part that was sent, in their order. */
export function outcomesOf(payments: Payment[], rows: SplitPayRow[]): SplitPayOutcome[] {
  const banks = usedRows(rows).map(bankOf);
  return payments.map((payment, place) => ({ id: place + 1, bank: banks[place], ...outcomeOf(payment) }));
}
