import { useCallback } from "react";
import { playHaptic } from "@/platform/haptics";
import type { HapticKind } from "@/platform/haptics/types";

/** Returns a function that plays haptic feedback and then calls `next`. */
export function useHapticPress() {
  return useCallback((kind: HapticKind, next?: () => void) => {
    playHaptic(kind);
    next?.();
  }, []);
}

const touch = { haptic: playHaptic };

/** @notUsedYet */
export function useGetHaptic() {
  return touch;
}
