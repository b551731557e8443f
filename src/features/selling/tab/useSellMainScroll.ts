import { useEffect } from "react";
import { doNothing } from "@/state/doNothing";
import { handleStackScrollToTop } from "@/state/shell/tabStacks";
import { useStableCallback } from "@/ui/timing/useStableCallback";

/** Runs `scrollToTop` when the sell tab is pressed again while the page is shown. */
export function useSellMainScroll(scrollToTop: () => void, isShown: boolean) {
  const scroll = useStableCallback(scrollToTop);
  useEffect(() => {
    if (!isShown) return;
    handleStackScrollToTop("sell", scroll);
    return () => handleStackScrollToTop("sell", doNothing);
  }, [isShown, scroll]);
}
