import { isPaid, renewPurchase } from "@/features/payment/purchase/checkoutPurchase";
import type { PurchaseTerms } from "@/features/payment/purchase/requests";
import { settleSoon } from "@/features/payment/settling/settlePayment";
import type { Purchase } from "@/state/buying/checkout";
import { keepOpenPayment } from "@/state/buying/openPayments";

/**
 * Takes back a payment that came to nothing, and gives the checkout a purchase that can be paid again. Where the money
 * has arrived after all, resolves to the paid purchase; to nothing when the shop could not be asked.
 */
export async function giveUpPayment(terms: PurchaseTerms): Promise<Purchase | undefined> {
  keepOpenPayment({ purchaseId: terms.id, stage: "givenUp" });
  const purchase = await settleSoon(terms.id);
  return purchase && !isPaid(purchase) ? renewPurchase(terms).catch(() => purchase) : purchase;
}
