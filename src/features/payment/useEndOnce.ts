import { useEffect, useRef, useState } from "react";
import { runWithCheckoutLock } from "@/features/payment/purchase/checkoutLock";
import { useUnfinishedWork } from "@/navigation/unfinished/useUnfinishedWork";
import { useRunInPage } from "@/state/pageVar";
import { useStableCallback } from "@/ui/timing/useStableCallback";

/**
 * Lets a provider's page end only once, either with a result or by being closed. Ignores any later call, so that a
 * purchase cannot be cancelled while it is being marked as paid. The checkout stays locked until the end has been
 * handled.
 */
export function useEndOnce(onClosed: () => unknown, askToLeave?: () => void) {
  const isEnding = useRef(false);
  const runInPage = useRunInPage();
  const [hasEnded, setEnded] = useState(false);

  const endOnce = useStableCallback((handleEnd: () => unknown) => {
    if (isEnding.current) return;
    isEnding.current = true;
    setEnded(true);
    void runInPage(() => runWithCheckoutLock(handleEnd));
  });

  useUnfinishedWork({ isOpen: !hasEnded, askToLeave });

  const close = useStableCallback(() => endOnce(onClosed));
  useEffect(() => close, [close]);

  return { hasEnded, endOnce };
}
