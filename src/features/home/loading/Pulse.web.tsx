import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

interface PulseProps {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Uses a CSS animation, which keeps running while JavaScript is busy during start-up. */
export function Pulse({ style, children }: PulseProps) {
  return (
    <View aria-hidden style={[style, styles.pulse]}>
      {children}
    </View>
  );
}

const pulse: object = {
  animationKeyframes: { "0%": { opacity: 1 }, "50%": { opacity: 0.55 }, "100%": { opacity: 1 } },
  animationDuration: "1s",
  animationIterationCount: "infinite",
};
const styles = StyleSheet.create({ pulse });
