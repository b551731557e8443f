import { useCallback, useEffect, useRef, useState } from "react";
import { doNothing } from "@/state/doNothing";
import { useStableCallback } from "@/ui/timing/useStableCallback";

/**
 * Returns a debounced function. A pending call is cancelled when the component unmounts. Each call returns a promise,
 * so that a button can show a busy state. It resolves when the call has run or another call has replaced it.
 */
export function useDebounced<Arguments extends unknown[]>(action: (...args: Arguments) => unknown, restMs: number) {
  const runLatest = useStableCallback(action);
  const cancelPending = useRef(doNothing);
  useEffect(() => () => cancelPending.current(), []);

  return useCallback(
    (...args: Arguments) => {
      cancelPending.current();
      return new Promise<unknown>((resolve) => {
        const timer = setTimeout(() => {
          cancelPending.current = doNothing;
          resolve(runLatest(...args));
        }, restMs);
        cancelPending.current = () => {
          clearTimeout(timer);
          resolve(undefined);
        };
      });
    },
    [runLatest, restMs],
  );
}

/** Returns the value after it has not changed for the given time. Returns `initial` until then. */
export function useDebouncedValue<Value>(value: Value, restMs: number, initial: Value): Value {
  const [debounced, setDebounced] = useState(() => initial);
  useEffect(() => {
    const timer = setTimeout(() => setDebounced(() => value), restMs);
    return () => clearTimeout(timer);
  }, [value, restMs]);
  return debounced;
}
