import { useReactiveVar } from "@apollo/client/react";
import { useEffect, useState } from "react";
import { isPaid } from "@/features/payment/purchase/checkoutPurchase";
import { giveUpPayment } from "@/features/payment/settling/giveUpPayment";
import { usePaymentNavigation } from "@/features/payment/usePaymentNavigation";
import { useSingleEnding } from "@/features/payment/useSingleEnding";
import type { Purchase } from "@/state/buying/checkout";
import { keepOpenPayment, type OpenPayment, openPaymentsVar } from "@/state/buying/openPayments";
import { watchPerson } from "@/state/person/session";
import { DAY } from "@/ui/timing/durations";

interface Closing {
  /** Runs after the buyer has closed the page before it has ended. */
  explainClosing?: () => void;
  /** Asks before the page is closed. Without it, the page closes at once. */
  askToLeave?: () => void;
}

/**
 * The ways in which a provider's page ends. The completion screen shows what the shop decides, and waits where that is
 * not known yet.
 */
export function useProviderPage(purchase: Purchase, { explainClosing, askToLeave }: Closing) {
  const { complete, leave } = usePaymentNavigation();
  const [isStillHere] = useState(watchPerson);

  /** The provider has answered. Without a receipt, the shop hears of the money by itself. */
  function report(receipt?: OpenPayment["receipt"]) {
    const awaitedUntil = receipt ? undefined : Date.now() + DAY;
    keepOpenPayment({ purchaseId: purchase.id, stage: "reported", receipt, awaitedUntil });
    complete(purchase);
  }

  async function giveUp(explain?: () => void) {
    const current = await giveUpPayment(purchase);
    if (!isStillHere()) return;
    if (!current || isPaid(current)) return complete(current ?? purchase);
    explain?.();
    leave();
  }

  const ending = useSingleEnding(() => giveUp(explainClosing), askToLeave);

  // The buyer has begun to buy the item again elsewhere: this payment can no longer be made.
  const payment = useReactiveVar(openPaymentsVar).find(({ purchaseId }) => purchaseId === purchase.id);
  const [own] = useState(payment);
  const { endWith } = ending;
  useEffect(() => {
    if (payment !== own) endWith(leave);
  }, [payment, own, endWith, leave]);

  return { report, giveUp, ...ending };
}
