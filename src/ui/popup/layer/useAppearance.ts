import { useCallback, useEffect, useRef, useState } from "react";
import { Animated, Platform } from "react-native";

const useNativeDriver = Platform.OS !== "web";

/** Brings a layer in as it is first drawn: `progress` goes from 0 to 1. `leave` takes it out, `appear` back in. */
export function useAppearance(duration: number) {
  const [progress] = useState(() => new Animated.Value(0));
  const isLeaving = useRef(false);

  const appear = useCallback(() => {
    isLeaving.current = false;
    Animated.timing(progress, { toValue: 1, duration, useNativeDriver }).start();
  }, [progress, duration]);

  useEffect(() => {
    appear();
    return () => progress.stopAnimation();
  }, [appear, progress]);

  /** Only the first call counts. `onGone` does not run when the layer is taken away before it is out of sight. */
  const leave = useCallback(
    (onGone: () => void) => {
      if (isLeaving.current) return;
      isLeaving.current = true;
      Animated.timing(progress, { toValue: 0, duration, useNativeDriver }).start(({ finished }) => {
        if (finished) onGone();
      });
    },
    [progress, duration],
  );

  return { progress, appear, leave };
}
