/*
 * Moves a `BannerCard` into view and out again. One shared value runs from 0 to 1 and back, and
 * drives both the opacity and the shift. A timer of the same total length then calls `onHidden`,
 * where the parent has to remove the banner, because nothing is unmounted here.
 */
import { useEffect } from "react";
import { StyleSheet } from "react-native";
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import type { BannerCardProps } from "@/dev/overlays/BannerCard";
import { BANNER_HEIGHT, BannerCard } from "@/dev/overlays/BannerCard";
import { useStableCallback } from "@/ui/timing/useStableCallback";

const SLIDE_MS = 500;
/** Relative to the top of the safe area. */
const START_OFFSET = -100;

interface SlidingBannerProps extends BannerCardProps {
  /** The position among the visible banners. */
  index?: number;
  visibleMs?: number;
  onHidden: () => void;
}

/** Slides in from the top, and out again after `visibleMs`. */
export function SlidingBanner({ index = 0, visibleMs = 1000, onHidden, ...card }: SlidingBannerProps) {
  const { top } = useSafeAreaInsets();
  const progress = useSharedValue(0);
  // The effect below depends on this callback. Parents pass a new `onHidden` on each render, so it
  // must keep its identity or the slide would restart.
  const handleHidden = useStableCallback(onHidden);
  // At full progress the first card stops at -100 + 64 + 42 = 6 below the safe area. The second
  // stops at -100 + 134.4 + 42 = 76.4, which leaves a gap of 6.4 between them.
  const distance = BANNER_HEIGHT * (1.1 * index + 1) + 42;
  const sliding = useAnimatedStyle(() => ({
    opacity: progress.value,
    transform: [{ translateY: progress.value * distance }],
  }));

  useEffect(() => {
    progress.value = withSequence(
      withTiming(1, { duration: SLIDE_MS }),
      withDelay(visibleMs, withTiming(0, { duration: SLIDE_MS })),
    );
    // With the defaults this fires after 500 + 1000 + 500 = 2000 ms, when the slide out ends. The
    // cleanup stops a banner that was removed early from reporting that it is hidden.
    const timer = setTimeout(handleHidden, 2 * SLIDE_MS + visibleMs);
    return () => clearTimeout(timer);
  }, [progress, visibleMs, handleHidden]);

  return (
    <Animated.View style={[styles.frame, { top: top + START_OFFSET }, sliding]}>
      <BannerCard {...card} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ frame: { position: "absolute", left: 8, right: 8 } });
