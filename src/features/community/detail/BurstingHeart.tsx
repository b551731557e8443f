import { useEffect } from "react";
import { StyleSheet } from "react-native";
import Animated, { useAnimatedStyle, useSharedValue, withSequence, withSpring } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { BtnMomentDetailLikeSelected } from "@/assets/icons/community";
import { colors } from "@/tokens/colors";
import { useStableCallback } from "@/ui/timing/useStableCallback";

const swelling = { duration: 300, dampingRatio: 0.6 };
const fading = { duration: 250, dampingRatio: 1 };

/** Swells over the middle of its parent and fades, once. */
export function BurstingHeart({ onEnd }: { onEnd: () => void }) {
  const opacity = useSharedValue(0);
  const scale = useSharedValue(0);
  const end = useStableCallback(onEnd);

  useEffect(() => {
    opacity.value = withSequence(withSpring(1, swelling), withSpring(0, fading));
    scale.value = withSequence(
      withSpring(2, swelling),
      withSpring(1, fading, () => scheduleOnRN(end)),
    );
  }, [opacity, scale, end]);

  const moving = useAnimatedStyle(() => ({ opacity: opacity.value * 0.8, transform: [{ scale: scale.value }] }));

  return (
    <Animated.View style={[styles.heart, moving]}>
      <BtnMomentDetailLikeSelected width={60} height={60} color={colors.white} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  heart: { position: "absolute", top: "50%", left: "50%", margin: -30, pointerEvents: "none" },
});
