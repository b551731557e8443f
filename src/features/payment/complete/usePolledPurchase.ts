import { useEffect, useState } from "react";
import { loadDirectDescription } from "@/features/directTrade/directDescription";
import { isPaid } from "@/features/payment/purchase/checkoutPurchase";
import { readPurchase } from "@/features/payment/purchase/requests";
import { settlePayment } from "@/features/payment/settling/settlePayment";
import type { Purchase } from "@/state/buying/checkout";
import { followPayment, openPaymentOf, unfollowPayment } from "@/state/buying/openPayments";

const POLL_MS = 1000;
const PAID_SHOWN_AFTER_MS = 2000;

interface Polled {
  purchase?: Purchase;
  /** The shop has refused a payment that its provider had taken, or that the buyer had given up. */
  isRefused?: boolean;
  /** The last question got no answer. */
  isUnreachable?: boolean;
}

/** A provider's word is not the last: the server is asked until it calls the purchase paid. */
export function usePolledPurchase(purchaseId: string): Polled {
  const [polled, setPolled] = useState<Polled>({});

  useEffect(() => {
    let isListening = true;
    let showing: ReturnType<typeof setTimeout> | undefined;
    const polling = setInterval(ask, POLL_MS);
    followPayment(purchaseId);

    function stop() {
      isListening = false;
      clearInterval(polling);
    }

    async function ask() {
      const isOpen = openPaymentOf(purchaseId) !== undefined;
      const purchase = await (isOpen ? settlePayment : readPurchase)(purchaseId).catch(() => undefined);
      if (!isListening) return;
      if (!purchase) return setPolled((former) => ({ ...former, isUnreachable: true }));
      if (purchase.transactionType === "DIRECT") void loadDirectDescription();
      if (isPaid(purchase)) {
        stop();
        showing = setTimeout(() => setPolled({ purchase }), PAID_SHOWN_AFTER_MS);
        return;
      }
      const isRefused = isOpen && !openPaymentOf(purchaseId);
      if (isRefused) stop();
      setPolled({ purchase, isRefused });
    }

    void ask();
    return () => {
      stop();
      clearTimeout(showing);
      unfollowPayment(purchaseId);
    };
  }, [purchaseId]);

  return polled;
}
