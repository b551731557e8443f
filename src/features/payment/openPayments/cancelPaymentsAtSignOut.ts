import { cancelAcceptance } from "@/features/payment/purchase/requests";
import { openPaymentsVar, removeOpenPayment, saveOpenPayment } from "@/state/buying/openPayments";
import { userVar } from "@/state/user/session";

/**
 * Cancels the payments whose provider's page is still open, because they would block their items for other buyers.
 * Resolves as soon as the requests are sent, because they need the token of this session. Payments whose request fails
 * are finalized after the user has signed in again.
 */
export async function cancelPaymentsAtSignOut() {
  const userId = userVar()?.id;
  for (const payment of openPaymentsVar()) {
    if (payment.userId !== userId || payment.stage === "reported") continue;
    const { purchaseId } = payment;
    saveOpenPayment({ purchaseId, stage: "givenUp" });
    cancelAcceptance(purchaseId).then(
      () => removeOpenPayment(purchaseId),
      () => undefined,
    );
  }
  await new Promise((resolve) => setTimeout(resolve));
}
