import { cancelAcceptance } from "@/features/payment/purchase/requests";
import { getOpenPayment, leavePayment, openPaymentsVar, removePayment } from "@/state/buying/openPayments";
import { userVar } from "@/state/user/session";

/**
 * Cancels the payments whose provider's page is still open, because they would block their items for other buyers.
 * Resolves as soon as the requests are sent, because they need the token of this session. Payments whose request fails
 * are finalized after the user has signed in again.
 */
export async function cancelPaymentsAtSignOut() {
  const userId = userVar()?.id;
  const purchaseIds = new Set(
    openPaymentsVar().flatMap((payment) => (payment.userId === userId ? payment.purchaseId : [])),
  );
  for (const purchaseId of purchaseIds) {
    leavePayment(purchaseId);
    const payment = getOpenPayment(purchaseId);
    if (payment?.stage !== "givenUp") continue;
    cancelAcceptance(purchaseId).then(
      // One that may still start is cancelled after the next sign-in.
      () => payment.mayStartUntil || removePayment(payment),
      () => undefined,
    );
  }
  await new Promise((resolve) => setTimeout(resolve));
}
