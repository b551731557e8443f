import { useEffect } from "react";
import { StyleSheet } from "react-native";
import Animated, { useAnimatedStyle, useSharedValue, withSequence, withSpring } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { BtnMomentDetailLikeSelected } from "@/assets/icons/community";
import { colors } from "@/tokens/colors";
import { useStableCallback } from "@/ui/timing/useStableCallback";

const growSpring = { duration: 300, dampingRatio: 0.6 };
const fadeSpring = { duration: 250, dampingRatio: 1 };

/** A heart in the centre of its parent that grows and fades once. */
export function BurstingHeart({ onEnd }: { onEnd: () => void }) {
  const opacity = useSharedValue(0);
  const scale = useSharedValue(0);
  const handleEnd = useStableCallback(onEnd);

  useEffect(() => {
    opacity.value = withSequence(withSpring(1, growSpring), withSpring(0, fadeSpring));
    scale.value = withSequence(
      withSpring(2, growSpring),
      withSpring(1, fadeSpring, () => scheduleOnRN(handleEnd)),
    );
  }, [opacity, scale, handleEnd]);

  const animatedStyle = useAnimatedStyle(() => ({ opacity: opacity.value * 0.8, transform: [{ scale: scale.value }] }));

  return (
    <Animated.View style={[styles.heart, animatedStyle]}>
      <BtnMomentDetailLikeSelected width={60} height={60} color={colors.white} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  heart: { position: "absolute", top: "50%", left: "50%", margin: -30, pointerEvents: "none" },
});
