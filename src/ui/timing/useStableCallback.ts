import { useCallback, useInsertionEffect, useRef } from "react";

/**
 * Returns a function that never changes and calls the callback of the latest render. Unlike React 19.2's
 * `useEffectEvent`, it also works inside a `memo` component.
 */
export function useStableCallback<Arguments extends unknown[], Result>(callback: (...args: Arguments) => Result) {
  const latest = useRef(callback);
  useInsertionEffect(() => {
    latest.current = callback;
  });
  return useCallback((...args: Arguments) => latest.current(...args), []);
}
