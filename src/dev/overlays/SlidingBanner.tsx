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
/** A banner begins this far above the safe area. */
const START = -100;

interface SlidingBannerProps extends BannerCardProps {
  /** Its place among the banners shown. */
  index?: number;
  stayMs?: number;
  onGone: () => void;
}

/** Slides in from the top, stays for a moment and slides out. */
export function SlidingBanner({ index = 0, stayMs = 1000, onGone, ...card }: SlidingBannerProps) {
  const { top } = useSafeAreaInsets();
  const progress = useSharedValue(0);
  const gone = useStableCallback(onGone);
  const way = BANNER_HEIGHT * (1.1 * index + 1) + 42;
  const sliding = useAnimatedStyle(() => ({
    opacity: progress.value,
    transform: [{ translateY: progress.value * way }],
  }));

  useEffect(() => {
    progress.value = withSequence(
      withTiming(1, { duration: SLIDE_MS }),
      withDelay(stayMs, withTiming(0, { duration: SLIDE_MS })),
    );
    const timer = setTimeout(gone, 2 * SLIDE_MS + stayMs);
    return () => clearTimeout(timer);
  }, [progress, stayMs, gone]);

  return (
    <Animated.View style={[styles.frame, { top: top + START }, sliding]}>
      <BannerCard {...card} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ frame: { position: "absolute", left: 8, right: 8 } });
