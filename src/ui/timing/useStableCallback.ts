import { useCallback, useInsertionEffect, useRef } from "react";

/**
 * One function for the component's whole life, which runs the callback of its latest drawing. Unlike React 19.2's
 * `useEffectEvent`, it stays fresh inside a `memo` component too.
 */
export function useStableCallback<Arguments extends unknown[], Result>(callback: (...args: Arguments) => Result) {
  const latest = useRef(callback);
  useInsertionEffect(() => {
    latest.current = callback;
  });
  return useCallback((...args: Arguments) => latest.current(...args), []);
}
