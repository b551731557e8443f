import { useEffect } from "react";
import { onBackKey } from "@/platform/backKey";
import { useStableCallback } from "@/ui/timing/useStableCallback";

/** Keeps the back key from the screen beneath a popup or sheet. On Android an open `Modal` takes it by itself. */
export function useModalBackKey(isOpen: boolean, onPress?: () => void) {
  const answer = useStableCallback(() => {
    onPress?.();
    return true;
  });
  useEffect(() => (isOpen ? onBackKey(answer) : undefined), [isOpen, answer]);
}
