import type { PurchaseStatusEnum } from "@/api/graphql/enums";
import { createPurchase, type PurchaseTerms } from "@/features/payment/purchase/requests";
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

/** The virtual account that waits for its deposit. */
export function issuedAccountOf({ pendingPaymentTx }: Partial<Purchase>) {
  const [payment] = pendingPaymentTx ?? [];
  const { status, virtualBankAccountNumber, virtualBankAccountType } = payment ?? {};
  return status === "PENDING" && virtualBankAccountNumber && virtualBankAccountType ? payment : undefined;
}

const PAID_STATUSES: readonly PurchaseStatusEnum[] = ["PAID", "ON_DELIVERY", "SOLD"];

export const isPaid = ({ status }: Pick<Purchase, "status">) => PAID_STATUSES.includes(status);

/** The shop waits for the money of an outside provider. */
export const awaitsProvider = (purchase: Purchase) => purchase.status === "ACCEPTED" && !issuedAccountOf(purchase);
