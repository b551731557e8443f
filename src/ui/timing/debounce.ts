import { useCallback, useEffect, useRef, useState } from "react";
import { doNothing } from "@/state/doNothing";
import { useStableCallback } from "@/ui/timing/useStableCallback";

/**
 * Runs the last call of a burst, once the calls have rested. What still waits when the component goes is dropped. Each
 * call gives a promise, so that a button can show that it was pressed: it settles when the call has run or been replaced.
 */
export function useDebounced<Arguments extends unknown[]>(action: (...args: Arguments) => unknown, restMs: number) {
  const run = useStableCallback(action);
  const dropWaiting = useRef(doNothing);
  useEffect(() => () => dropWaiting.current(), []);

  return useCallback(
    (...args: Arguments) => {
      dropWaiting.current();
      return new Promise<unknown>((settle) => {
        const timer = setTimeout(() => {
          dropWaiting.current = doNothing;
          settle(run(...args));
        }, restMs);
        dropWaiting.current = () => {
          clearTimeout(timer);
          settle(undefined);
        };
      });
    },
    [run, restMs],
  );
}

/** The value as it was when it last rested for the given time; until then, `initial`. */
export function useDebouncedValue<Value>(value: Value, restMs: number, initial: Value): Value {
  const [settled, setSettled] = useState(() => initial);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(() => value), restMs);
    return () => clearTimeout(timer);
  }, [value, restMs]);
  return settled;
}
