import { useCallback, useEffect, useState } from "react";
import { Animated, Platform } from "react-native";
import { announceLayerChange } from "@/ui/overlay/layer/layers";

const useNativeDriver = Platform.OS !== "web";

/** The progress of each layer that is being animated out. */
const closing = new WeakSet<Animated.Value>();

export const isAnimatingOut = (progress: Animated.Value) => closing.has(progress);

/**
 * Animates a layer in on its first render: `progress` goes from 0 to 1. `animateOut` animates it out, `animateIn` in
 * again.
 */
export function useLayerAnimation(duration: number) {
  const [progress] = useState(() => new Animated.Value(0));

  const animateIn = useCallback(() => {
    if (closing.delete(progress)) announceLayerChange();
    Animated.timing(progress, { toValue: 1, duration, useNativeDriver }).start();
  }, [progress, duration]);

  useEffect(() => {
    animateIn();
    return () => progress.stopAnimation();
  }, [animateIn, progress]);

  /** Ignores further calls. `onHidden` is not called if the layer is unmounted during the animation. */
  const animateOut = useCallback(
    (onHidden: () => void) => {
      if (closing.has(progress)) return;
      closing.add(progress);
      announceLayerChange();
      Animated.timing(progress, { toValue: 0, duration, useNativeDriver }).start(({ finished }) => {
        if (finished) onHidden();
      });
    },
    [progress, duration],
  );

  return { progress, animateIn, animateOut };
}
