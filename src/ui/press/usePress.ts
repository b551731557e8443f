import { NavigationContext } from "@react-navigation/native";
import { useContext, useEffect, useRef, useState } from "react";
import { useStableCallback } from "@/ui/timing/useStableCallback";

/** An answer that comes sooner needs no sign of waiting. */
const BUSY_SHOWN_AFTER_MS = 50;

function isPromise(result: unknown): result is Promise<unknown> {
  return typeof result === "object" && result !== null && "finally" in result;
}

/**
 * Drops presses that would do a thing twice: those that come before the promise of the last one has settled, and those
 * in a screen that is on its way out. Returns the guarded handler, and whether to show that it is busy.
 */
export function usePress<Arguments extends unknown[]>(onPress?: ((...args: Arguments) => unknown) | null) {
  const navigation = useContext(NavigationContext);
  const [isBusy, setIsBusy] = useState(false);
  const isRunning = useRef(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const press = useStableCallback((...args: Arguments) => {
    if (isRunning.current || navigation?.isFocused() === false) return;
    const result = onPress?.(...args);
    if (!isPromise(result)) return;
    isRunning.current = true;
    timer.current = setTimeout(() => setIsBusy(true), BUSY_SHOWN_AFTER_MS);
    result.finally(() => {
      isRunning.current = false;
      clearTimeout(timer.current);
      setIsBusy(false);
    });
  });
  return [press, isBusy] as const;
}
