import { updateCheckout } from "@/features/payment/purchase/checkoutPurchase";
import { lastInTurn } from "@/features/payment/purchase/turns";
import { type Purchase, purchaseInfoVar } from "@/state/buying/checkout";

/**
 * A way to change what the purchase costs. Nothing is sent once a payment has begun or an account is issued, and a
 * failure leaves the former figures.
 */
export function changeOfTerms<Choice>(send: (choice: Choice) => Promise<Purchase>) {
  const sendInTurn = lastInTurn((choice: Choice) => send(choice).then(updateCheckout, () => undefined));
  return async (choice: Choice) => {
    const { btnLoading, isVirtualBankIssued } = purchaseInfoVar();
    if (!btnLoading && !isVirtualBankIssued) await sendInTurn(choice);
  };
}
