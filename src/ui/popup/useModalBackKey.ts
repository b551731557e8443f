import { useEffect } from "react";
import { onBackKey } from "@/platform/backKey";
import { useStableCallback } from "@/ui/timing/useStableCallback";

/** On Android an open `Modal` takes the back key itself; in a browser the key would reach the screen beneath it. */
export function useModalBackKey(isOpen: boolean, onPress?: () => void) {
  const answer = useStableCallback(() => {
    onPress?.();
    return true;
  });
  useEffect(() => (isOpen ? onBackKey(answer) : undefined), [isOpen, answer]);
}
