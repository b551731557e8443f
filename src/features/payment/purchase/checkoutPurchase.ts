import { createPurchase, type PurchaseTerms, withdrawAcceptance } from "@/features/payment/purchase/requests";
import { inTurn } from "@/features/payment/purchase/turns";
import { handleSetPurchaseData, type Purchase, purchaseInfoVar } from "@/state/buying/checkout";

/** The checkout holds an empty record until its opener has stored the server's answer. */
export function isStored(purchase: Partial<Purchase>): purchase is Purchase {
  return Boolean(purchase.id && purchase.item);
}

export function checkoutPurchase(): Purchase | undefined {
  const { purchase } = purchaseInfoVar();
  return isStored(purchase) ? purchase : undefined;
}

/** Stores an answer, unless the buyer has gone on to another item meanwhile. */
export function updateCheckout(answer: Purchase) {
  if (checkoutPurchase()?.item.id === answer.item.id) handleSetPurchaseData(answer);
}

/** Asks for the purchase as it stands now, and lets the checkout have it. */
export async function renewPurchase(terms: PurchaseTerms): Promise<Purchase> {
  const purchase = await createPurchase(terms);
  updateCheckout(purchase);
  return purchase;
}

/**
 * After a payment that came to nothing: takes it back and gives the checkout a purchase that can be paid again. Where
 * the money has come in after all, the server refuses the first step and the answer is the paid purchase.
 */
export function reopenPurchase(terms: PurchaseTerms): Promise<Purchase | undefined> {
  return inTurn(async () => {
    await withdrawAcceptance(terms.id).catch(() => undefined);
    return renewPurchase(terms).catch(() => undefined);
  });
}

/** The virtual account that waits for its deposit. */
export function issuedAccountOf({ pendingPaymentTx }: Partial<Purchase>) {
  const [payment] = pendingPaymentTx ?? [];
  const { status, virtualBankAccountNumber, virtualBankAccountType } = payment ?? {};
  return status === "PENDING" && virtualBankAccountNumber && virtualBankAccountType ? payment : undefined;
}
