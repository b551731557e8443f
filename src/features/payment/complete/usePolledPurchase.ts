import { useEffect, useState } from "react";
import { loadDirectDescription } from "@/features/directTrade/directDescription";
import { readPurchase } from "@/features/payment/purchase/requests";
import type { Purchase } from "@/state/buying/checkout";

const POLL_MS = 1000;
const PAID_SHOWN_AFTER_MS = 2000;

/** A provider's word is not the last: the server is asked until it calls the purchase paid. */
export function usePolledPurchase(purchaseId: string) {
  const [purchase, setPurchase] = useState<Purchase>();

  useEffect(() => {
    let isListening = true;
    let showing: ReturnType<typeof setTimeout> | undefined;
    const polling = setInterval(ask, POLL_MS);

    function stop() {
      isListening = false;
      clearInterval(polling);
    }

    async function ask() {
      const answer = await readPurchase(purchaseId).catch(() => undefined);
      if (!answer || !isListening) return;
      if (answer.transactionType === "DIRECT") void loadDirectDescription();
      if (answer.status !== "PAID") return setPurchase(answer);
      stop();
      showing = setTimeout(() => setPurchase(answer), PAID_SHOWN_AFTER_MS);
    }

    void ask();
    return () => {
      stop();
      clearTimeout(showing);
    };
  }, [purchaseId]);

  return purchase;
}
