import { NavigationContext } from "@react-navigation/native";
import { useContext, useEffect, useRef, useState } from "react";
import { appStateVar } from "@/state/person/session";
import { watchVar } from "@/state/watchVar";
import { isPromise } from "@/ui/timing/isPromise";
import { useStableCallback } from "@/ui/timing/useStableCallback";

/** An answer that comes sooner needs no sign of waiting. */
const BUSY_SHOWN_AFTER_MS = 50;
const FREE_AFTER_RETURN_MS = 3000;

/** Another app, such as that of a sign-in service, may never say how it ended. Runs `onBack` soon after the user has left it. */
function watchReturn(onBack: () => void) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let wasAway = false;
  const stop = watchVar(appStateVar, () => {
    if (appStateVar() === "background") wasAway = true;
    if (appStateVar() !== "active" || !wasAway) return;
    clearTimeout(timer);
    timer = setTimeout(onBack, FREE_AFTER_RETURN_MS);
  });
  return () => {
    stop();
    clearTimeout(timer);
  };
}

/**
 * Drops presses that would do a thing twice: those that come before the promise of the last one has settled, and those
 * in a screen that is on its way out. Returns the guarded handler, and whether to show that it is busy.
 */
export function usePress<Arguments extends unknown[]>(onPress?: ((...args: Arguments) => unknown) | null) {
  const navigation = useContext(NavigationContext);
  const [isBusy, setIsBusy] = useState(false);
  /** Ends the press that is under way. */
  const end = useRef<() => void>(undefined);
  useEffect(() => () => end.current?.(), []);

  const press = useStableCallback((...args: Arguments) => {
    if (end.current || navigation?.isFocused() === false) return;
    const result = onPress?.(...args);
    if (!isPromise(result)) return;

    const timer = setTimeout(() => setIsBusy(true), BUSY_SHOWN_AFTER_MS);
    const stopWatching = watchReturn(free);
    function free() {
      clearTimeout(timer);
      stopWatching();
      if (end.current !== free) return;
      end.current = undefined;
      setIsBusy(false);
    }
    end.current = free;
    void result.finally(free);
  });
  return [press, isBusy] as const;
}
