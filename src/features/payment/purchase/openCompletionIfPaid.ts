import { EnumScreenNames } from "@/config/screenNames";
import { isPaid } from "@/features/payment/purchase/checkoutPurchase";
import type { TypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import type { Purchase } from "@/state/buying/checkout";
import { isPaymentReported, leavePayment } from "@/state/buying/openPayments";

/**
 * Opens the completion screen and returns true if the buyer has already paid, also if the server has not confirmed it
 * yet. Call this before the transaction type is changed, because the server then cancels an unconfirmed payment. If the
 * buyer has not paid, returns false, and marks a started payment as given up.
 */
export function openCompletionIfPaid(purchase: Purchase, navigate: TypeCastedNavigate): boolean {
  const { id: purchaseId, item: product, payAmount } = purchase;
  const isMade = isPaid(purchase) || isPaymentReported(purchase);
  if (isMade) navigate(EnumScreenNames.ScreenPurchaseComplete, { product, payAmount, purchaseId, buyNow: true });
  else leavePayment(purchaseId);
  return isMade;
}
