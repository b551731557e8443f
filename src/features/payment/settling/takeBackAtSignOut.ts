import { withdrawAcceptance } from "@/features/payment/purchase/requests";
import { forgetOpenPayment, keepOpenPayment, openPaymentsVar } from "@/state/buying/openPayments";
import { userVar } from "@/state/person/session";

/**
 * Takes back the payments whose provider's page is still open, because they would block their items for everybody else.
 * Settles as soon as the requests are on their way, with the token of the present session. What fails is settled when the
 * user has signed in again.
 */
export async function takeBackAtSignOut() {
  const userId = userVar()?.id;
  for (const payment of openPaymentsVar()) {
    if (payment.userId !== userId || payment.stage === "reported") continue;
    const { purchaseId } = payment;
    keepOpenPayment({ purchaseId, stage: "givenUp" });
    withdrawAcceptance(purchaseId).then(
      () => forgetOpenPayment(purchaseId),
      () => undefined,
    );
  }
  await new Promise((resolve) => setTimeout(resolve));
}
