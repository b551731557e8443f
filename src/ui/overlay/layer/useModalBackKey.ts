import { useEffect } from "react";
import { onBackKey } from "@/platform/backKey";
import { useStableCallback } from "@/ui/timing/useStableCallback";

/**
 * Handles the back key for an open popup or sheet, so that the screen does not. On Android, an open `Modal` does this
 * itself.
 */
export function useModalBackKey(isOpen: boolean, onPress?: () => void) {
  const handlePress = useStableCallback(() => {
    onPress?.();
    return true;
  });
  useEffect(() => (isOpen ? onBackKey(handlePress) : undefined), [isOpen, handlePress]);
}
