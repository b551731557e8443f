import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import type { SignUpStep } from "@/features/signUp/signUpData";
import { colors } from "@/tokens/colors";

const HALF = 50;
const percentAt: Partial<Record<SignUpStep, number>> = { brand: HALF, info: 100 };

export function SignUpFrontProgressBar({ step }: { step: SignUpStep }) {
  const percent = percentAt[step];
  return percent === undefined ? null : <Bar percent={percent} />;
}

function Bar({ percent }: { percent: number }) {
  const animatedPercent = useSharedValue(HALF);
  const width = useAnimatedStyle(() => ({ width: `${animatedPercent.value}%` }));
  useEffect(() => {
    animatedPercent.value = withTiming(percent, { duration: 800, easing: Easing.out(Easing.exp) });
  }, [animatedPercent, percent]);

  return (
    <View role="progressbar" aria-label="가입 단계" aria-valuenow={percent} style={styles.track}>
      <Animated.View style={[styles.bar, width]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { height: 2, backgroundColor: colors.gray.gray300 },
  bar: { height: 2, backgroundColor: colors.gray.gray900 },
});
