import { useEffect, useRef, useState } from "react";
import { useIsInFront } from "@/routes/useIsInFront";
import { appStateVar } from "@/state/user/session";
import { watchVar } from "@/state/watchVar";
import { isPromise } from "@/ui/timing/isPromise";
import { useStableCallback } from "@/ui/timing/useStableCallback";

/** Later presses mean something new, for example another price. */
const LOCK_MS = 1000;
/** Shorter work does not show a busy state. */
const BUSY_DELAY_MS = 50;
const END_AFTER_RETURN_MS = 3000;

/**
 * Calls `onBack` shortly after the user returns from another app. Needed because some apps, such as sign-in apps, never
 * report a result.
 */
function onReturnFromOtherApp(onBack: () => void) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let wasAway = false;
  const stop = watchVar(appStateVar, () => {
    if (appStateVar() === "background") wasAway = true;
    if (appStateVar() !== "active" || !wasAway) return;
    clearTimeout(timer);
    timer = setTimeout(onBack, END_AFTER_RETURN_MS);
  });
  return () => {
    stop();
    clearTimeout(timer);
  };
}

/**
 * Prevents double presses: ignores a press within a second after the last one, unless its promise has settled, and on a
 * page or layer that another screen covers. A request that must not be sent twice also needs `useSendOnce`. Returns the
 * guarded handler, and whether to show a busy state.
 */
export function usePress<Arguments extends unknown[]>(onPress?: ((...args: Arguments) => unknown) | null) {
  const isInFront = useIsInFront();
  const [isBusy, setIsBusy] = useState(false);
  const lockedUntil = useRef(0);
  /** Ends the busy state of the last press. */
  const endCurrent = useRef<() => void>(undefined);
  useEffect(() => () => endCurrent.current?.(), []);

  const press = useStableCallback((...args: Arguments) => {
    if (performance.now() < lockedUntil.current || !isInFront()) return;
    const result = onPress?.(...args);
    if (!isPromise(result)) return;

    lockedUntil.current = performance.now() + LOCK_MS;
    const timer = setTimeout(() => setIsBusy(true), BUSY_DELAY_MS);
    const stopWatching = onReturnFromOtherApp(endPress);
    function endPress() {
      clearTimeout(timer);
      stopWatching();
      if (endCurrent.current !== endPress) return;
      endCurrent.current = undefined;
      lockedUntil.current = 0;
      setIsBusy(false);
    }
    endCurrent.current = endPress;
    void result.finally(endPress);
  });
  return [press, isBusy] as const;
}
