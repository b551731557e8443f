import { NavigationContext } from "@react-navigation/native";
import { type ContextType, useCallback, useContext, useEffect, useSyncExternalStore } from "react";
import { onAppState } from "@/platform/appState";
import { DAY, HOUR, MINUTE, SECOND } from "@/ui/timing/durations";
import { useStableCallback } from "@/ui/timing/useStableCallback";

/**
 * Returns the milliseconds until `deadline` (a timestamp), rounded up to whole seconds. It is 0 only after the deadline
 * or without one. `onEnd` is called once for each deadline, also if it is already over. While another screen covers
 * this one, the countdown and `onEnd` are paused.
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

/** Calls `onTick` every second. It computes each timeout from the deadline, so that delays do not add up. */
function watchClock(deadline: number | undefined, onTick: () => void, screen: ContextType<typeof NavigationContext>) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  function tick() {
    clearTimeout(timer);
    const left = timeUntil(deadline);
    if (left > 0 && screen?.isFocused() !== false) timer = setTimeout(tick, left % SECOND || SECOND);
    onTick();
  }
  tick();
  // Timers are paused while the app is in the background.
  const unsubscribeApp = onAppState(tick);
  const unsubscribeScreen = screen?.addListener("focus", tick);
  return () => {
    clearTimeout(timer);
    unsubscribeApp();
    unsubscribeScreen?.();
  };
}
