import { useEffect, useRef, useState } from "react";
import { whileLocked } from "@/features/payment/purchase/checkoutLock";
import { useUnfinishedWork } from "@/navigation/unfinished/useUnfinishedWork";
import { useStableCallback } from "@/ui/timing/useStableCallback";

/**
 * A provider's page ends once: by its result, or by being closed in any way. What comes second is ignored, so that a
 * purchase is never taken back while it is being marked paid, also not by a checkout to which the buyer has returned.
 */
export function useSingleEnding(onClosed: () => unknown, askToLeave?: () => void) {
  const isTaken = useRef(false);
  const [hasEnded, setEnded] = useState(false);

  const endWith = useStableCallback((ending: () => unknown) => {
    if (isTaken.current) return;
    isTaken.current = true;
    setEnded(true);
    void whileLocked(ending);
  });

  useUnfinishedWork({ isOpen: !hasEnded, askToLeave });

  const close = useStableCallback(() => endWith(onClosed));
  useEffect(() => close, [close]);

  return { hasEnded, endWith };
}
