import { useReactiveVar } from "@apollo/client/react";
import { useEffect, useState } from "react";
import { showCancelledToast } from "@/features/payment/notices";
import { cancelPayment } from "@/features/payment/openPayments/cancelPayment";
import { isPaid } from "@/features/payment/purchase/checkoutPurchase";
import { useEndOnce } from "@/features/payment/useEndOnce";
import { usePaymentNavigation } from "@/features/payment/usePaymentNavigation";
import type { Purchase } from "@/state/buying/checkout";
import { changePayment, getOpenPayment, type OpenPayment, openPaymentsVar } from "@/state/buying/openPayments";
import { rememberUser } from "@/state/user/session";
import { DAY } from "@/ui/timing/durations";

interface ClosingOptions {
  /** Runs after the buyer has closed the page without a result. */
  explainClosing?: () => void;
  /** Asks the buyer before the page is closed. If absent, the page closes at once. */
  askToLeave?: () => void;
}

/**
 * Ends the page of a payment provider. Call `awaitConfirmation` after a success or an unknown result, and
 * `cancelAndLeave` if the payment was refused or cancelled. Call both through `endOnce`, because a page can report
 * several results.
 */
export function useProviderPage(purchase: Purchase, { explainClosing, askToLeave }: ClosingOptions) {
  const { showCompletion, leavePage, isCheckoutInFront } = usePaymentNavigation();
  const [isSameUser] = useState(rememberUser);
  const [payment] = useState(() => getOpenPayment(purchase.id));

  /** If the buyer has opened another page, the result is reported there, and this page closes when it is in front again. */
  function showResult(current = purchase) {
    if (isCheckoutInFront(purchase)) showCompletion(current);
    else leavePage();
  }

  /**
   * Opens the completion screen, which waits for the server's decision. A bank transfer has no receipt, because the
   * bank informs the server.
   */
  function awaitConfirmation(receipt?: OpenPayment["receipt"]) {
    const awaitedUntil = receipt ? undefined : Date.now() + DAY;
    if (payment) changePayment(payment, { stage: "reported", receipt, awaitedUntil });
    showResult();
  }

  async function cancelAndLeave(explain?: () => void) {
    const current = await cancelPayment(purchase);
    if (!isSameUser()) return;
    if (!current || isPaid(current)) return showResult(current);
    if (isCheckoutInFront(purchase)) explain?.();
    else if (explain) showCancelledToast(purchase);
    leavePage();
  }

  const { hasEnded, endOnce } = useEndOnce(() => cancelAndLeave(explainClosing), askToLeave);

  // Closes the page when the buyer starts another purchase of the item, because that replaces this payment.
  const isReplaced = !useReactiveVar(openPaymentsVar).some((other) => other === payment);
  useEffect(() => {
    if (payment && isReplaced) endOnce(leavePage);
  }, [payment, isReplaced, endOnce, leavePage]);

  return { awaitConfirmation, cancelAndLeave, hasEnded, endOnce };
}
