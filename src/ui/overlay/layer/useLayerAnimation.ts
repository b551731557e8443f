import { useCallback, useEffect, useRef, useState } from "react";
import { Animated, Platform } from "react-native";

const useNativeDriver = Platform.OS !== "web";

/**
 * Animates a layer in on its first render: `progress` goes from 0 to 1. `animateOut` animates it out, `animateIn` in
 * again.
 */
export function useLayerAnimation(duration: number) {
  const [progress] = useState(() => new Animated.Value(0));
  const isAnimatingOut = useRef(false);

  const animateIn = useCallback(() => {
    isAnimatingOut.current = false;
    Animated.timing(progress, { toValue: 1, duration, useNativeDriver }).start();
  }, [progress, duration]);

  useEffect(() => {
    animateIn();
    return () => progress.stopAnimation();
  }, [animateIn, progress]);

  /** Ignores further calls. `onHidden` is not called if the layer is unmounted during the animation. */
  const animateOut = useCallback(
    (onHidden: () => void) => {
      if (isAnimatingOut.current) return;
      isAnimatingOut.current = true;
      Animated.timing(progress, { toValue: 0, duration, useNativeDriver }).start(({ finished }) => {
        if (finished) onHidden();
      });
    },
    [progress, duration],
  );

  return { progress, animateIn, animateOut };
}
