import { useCallback, useRef } from "react";

const DOUBLE_TAP_MS = 1000;

/**
 * Gives `guard(action)`, which runs the action unless another passed this guard within the given time, and returns its
 * result. Unlike with `leadingOnly`, a dropped tap does not prolong the wait.
 */
export function useTapGuard(closedMs = DOUBLE_TAP_MS) {
  const passedAt = useRef(Number.NEGATIVE_INFINITY);
  return useCallback(
    (action: () => unknown) => {
      const now = performance.now();
      if (now - passedAt.current < closedMs) return undefined;
      passedAt.current = now;
      return action();
    },
    [closedMs],
  );
}
