import { useEffect } from "react";
import { useSharedValue, withDelay, withTiming } from "react-native-reanimated";

/** Returns a value that animates once from 0 to 1, `delay` ms after `hasStarted` becomes true. */
export function useEntrance(hasStarted: boolean, delay: number, duration = 300) {
  const progress = useSharedValue(0);
  useEffect(() => {
    if (hasStarted) progress.set(withDelay(delay, withTiming(1, { duration })));
  }, [hasStarted, delay, duration, progress]);
  return progress;
}
