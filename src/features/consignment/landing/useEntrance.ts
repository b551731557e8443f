import { useEffect } from "react";
import { useSharedValue, withDelay, withTiming } from "react-native-reanimated";

/** Goes from 0 to 1, once, a while after it was started. */
export function useEntrance(hasStarted: boolean, delay: number, duration = 300) {
  const progress = useSharedValue(0);
  useEffect(() => {
    if (hasStarted) progress.set(withDelay(delay, withTiming(1, { duration })));
  }, [hasStarted, delay, duration, progress]);
  return progress;
}
