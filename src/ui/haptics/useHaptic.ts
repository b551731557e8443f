import { useCallback } from "react";
import { playHaptic } from "@/platform/haptics";
import type { HapticKind } from "@/platform/haptics/types";

/** A press that is felt: plays the touch, then goes on with what the press is for. */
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
