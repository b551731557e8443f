import { useEffect, useState } from "react";
import { loadDirectDescription } from "@/features/directTrade/directDescription";
import { finalizePayment } from "@/features/payment/openPayments/finalizePayment";
import { isPaid } from "@/features/payment/purchase/checkoutPurchase";
import { readPurchase } from "@/features/payment/purchase/requests";
import type { Purchase } from "@/state/buying/checkout";
import { addScreenPayment, getOpenPayment, removeScreenPayment } from "@/state/buying/openPayments";

const POLL_MS = 1000;
const SHOW_PAID_DELAY_MS = 2000;

interface Polled {
  purchase?: Purchase;
  /** The server has refused the payment, or has cancelled it for the buyer. */
  isRefused?: boolean;
  /** The last request failed. */
  isUnreachable?: boolean;
}

/** Polls the server until the purchase is paid, because only the server can confirm a provider's result. */
export function usePolledPurchase(purchaseId: string): Polled {
  const [polled, setPolled] = useState<Polled>({});

  useEffect(() => {
    let isActive = true;
    let showPaidTimer: ReturnType<typeof setTimeout> | undefined;
    const pollTimer = setInterval(poll, POLL_MS);
    addScreenPayment(purchaseId);

    function stop() {
      isActive = false;
      clearInterval(pollTimer);
    }

    async function poll() {
      const isOpen = getOpenPayment(purchaseId) !== undefined;
      const purchase = await (isOpen ? finalizePayment : readPurchase)(purchaseId).catch(() => undefined);
      if (!isActive) return;
      if (!purchase) return setPolled((previous) => ({ ...previous, isUnreachable: true }));
      if (purchase.transactionType === "DIRECT") loadDirectDescription();
      if (isPaid(purchase)) {
        stop();
        showPaidTimer = setTimeout(() => setPolled({ purchase }), SHOW_PAID_DELAY_MS);
        return;
      }
      const isRefused = isOpen && !getOpenPayment(purchaseId);
      if (isRefused) stop();
      setPolled({ purchase, isRefused });
    }

    void poll();
    return () => {
      stop();
      clearTimeout(showPaidTimer);
      removeScreenPayment(purchaseId);
    };
  }, [purchaseId]);

  return polled;
}
