import { useCallback, useRef } from "react";

const DOUBLE_TAP_MS = 1000;

/**
 * Returns `guard(action)`. It runs the action and returns its result, unless it has already run one within the given
 * time. Unlike with `leadingOnly`, an ignored tap does not extend the waiting time.
 */
export function useTapGuard(minIntervalMs = DOUBLE_TAP_MS) {
  const passedAt = useRef(Number.NEGATIVE_INFINITY);
  return useCallback(
    (action: () => unknown) => {
      const now = performance.now();
      if (now - passedAt.current < minIntervalMs) return undefined;
      passedAt.current = now;
      return action();
    },
    [minIntervalMs],
  );
}
