import { useNavigation } from "@react-navigation/native";
import { useEffect, useRef, useState } from "react";
import { whileLocked } from "@/features/payment/purchase/checkoutLock";
import { useUnfinishedWork } from "@/navigation/unfinished/useUnfinishedWork";
import { useStableCallback } from "@/ui/timing/useStableCallback";

/**
 * A provider's page ends once: by its result, or by the buyer leaving it. What comes second is ignored, so that a
 * purchase is never withdrawn while it is being marked paid. Nor by a checkout to which the buyer has swiped back.
 */
export function useSingleEnding(onLeft: () => unknown) {
  const navigation = useNavigation();
  const isTaken = useRef(false);
  const [hasEnded, setEnded] = useState(false);

  const endWith = useStableCallback((ending: () => unknown) => {
    if (isTaken.current) return;
    isTaken.current = true;
    setEnded(true);
    void whileLocked(ending);
  });

  useUnfinishedWork({ isOpen: !hasEnded });

  const leave = useStableCallback(() => endWith(onLeft));
  useEffect(() => navigation.addListener("beforeRemove", leave), [navigation, leave]);

  return { hasEnded, endWith };
}
