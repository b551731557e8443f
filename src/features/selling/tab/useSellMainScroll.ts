import { useEffect } from "react";
import { doNothing } from "@/state/doNothing";
import { handleStackScrollToTop } from "@/state/shell/tabStacks";
import { useStableCallback } from "@/ui/timing/useStableCallback";

/** While its page is shown, a second press on the sell tab runs `scrollToTop`. */
export function useSellMainScroll(scrollToTop: () => void, isShown: boolean) {
  const scroll = useStableCallback(scrollToTop);
  useEffect(() => {
    if (!isShown) return;
    handleStackScrollToTop("sell", scroll);
    return () => handleStackScrollToTop("sell", doNothing);
  }, [isShown, scroll]);
}
