import { useCallback, useEffect, useRef, useState } from "react";
import { useStableCallback } from "@/ui/timing/useStableCallback";

/** Runs the last call of a burst, once the calls have rested. What still waits when the component goes is dropped. */
export function useDebounced<Arguments extends unknown[]>(action: (...args: Arguments) => unknown, restMs: number) {
  const run = useStableCallback(action);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  return useCallback(
    (...args: Arguments) => {
      clearTimeout(timer.current);
      timer.current = setTimeout(() => run(...args), restMs);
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
