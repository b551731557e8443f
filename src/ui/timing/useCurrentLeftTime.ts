import { NavigationContext } from "@react-navigation/native";
import { type ContextType, useCallback, useContext, useEffect, useSyncExternalStore } from "react";
import { onAppState } from "@/platform/appState";
import { DAY, HOUR, MINUTE, SECOND } from "@/ui/timing/durations";
import { useStableCallback } from "@/ui/timing/useStableCallback";

/**
 * Milliseconds until a deadline (milliseconds since the epoch), in whole seconds: a second that has begun counts, so
 * the result is 0 only when the time is up, or without a deadline. `onEnd` runs once for each deadline that is
 * reached, also for one that had passed before. While another screen covers this one, the time stands still, and
 * `onEnd` waits.
 */
export function useCurrentLeftTime(deadline: number | undefined, onEnd?: () => void): number {
  const screen = useContext(NavigationContext);
  const subscribe = useCallback((onTick: () => void) => watchClock(deadline, onTick, screen), [deadline, screen]);
  const timeLeft = useSyncExternalStore(subscribe, () => Math.ceil(timeUntil(deadline) / SECOND) * SECOND);

  const end = useStableCallback(() => onEnd?.());
  useEffect(() => {
    if (deadline && timeLeft === 0) end();
  }, [deadline, timeLeft, end]);

  return timeLeft;
}

export function splitTime(ms: number) {
  return {
    days: Math.floor(ms / DAY),
    hours: Math.floor((ms % DAY) / HOUR),
    minutes: Math.floor((ms % HOUR) / MINUTE),
    seconds: Math.floor((ms % MINUTE) / SECOND),
  };
}

const timeUntil = (deadline?: number) => (deadline ? Math.max(0, deadline - Date.now()) : 0);

/** Each tick is aimed anew at the next whole second before the deadline, so that late timers do not add up. */
function watchClock(deadline: number | undefined, onTick: () => void, screen: ContextType<typeof NavigationContext>) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  function tick() {
    clearTimeout(timer);
    const left = timeUntil(deadline);
    if (left > 0 && screen?.isFocused() !== false) timer = setTimeout(tick, left % SECOND || SECOND);
    onTick();
  }
  tick();
  // Timers sleep while the app lies in the background.
  const forgetApp = onAppState(tick);
  const forgetScreen = screen?.addListener("focus", tick);
  return () => {
    clearTimeout(timer);
    forgetApp();
    forgetScreen?.();
  };
}
