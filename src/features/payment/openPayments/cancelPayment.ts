import { finalizePaymentWithTimeout } from "@/features/payment/openPayments/finalizePayment";
import { isPaid, refreshPurchase } from "@/features/payment/purchase/checkoutPurchase";
import type { PurchaseTerms } from "@/features/payment/purchase/requests";
import type { Purchase } from "@/state/buying/checkout";
import { giveUpPayment, showOnScreen } from "@/state/buying/openPayments";

/**
 * Cancels a payment that was not made, and stores a purchase in the checkout that can be paid again. Resolves to the
 * paid purchase if the money has arrived, and to undefined if the server cannot be reached.
 */
export async function cancelPayment(terms: PurchaseTerms): Promise<Purchase | undefined> {
  // The caller shows the result.
  const endShowing = showOnScreen(terms.id);
  giveUpPayment(terms.id);
  const purchase = await finalizePaymentWithTimeout(terms.id);
  const current = purchase && !isPaid(purchase) ? await refreshPurchase(terms).catch(() => purchase) : purchase;
  endShowing();
  return current;
}
