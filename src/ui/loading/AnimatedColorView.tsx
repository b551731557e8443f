import type { PropsWithChildren } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import Animated from "react-native-reanimated";

const pulse = { "0%": { opacity: 1 }, "50%": { opacity: 0.5 }, "100%": { opacity: 1 } };

/** A pulsing gray block that replaces content while it loads. */
export function AnimatedColorView({ style, children }: PropsWithChildren<{ style?: StyleProp<ViewStyle> }>) {
  return (
    <Animated.View
      aria-hidden
      style={[
        {
          backgroundColor: "rgb(242, 242, 242)",
          animationName: pulse,
          animationDuration: "800ms",
          animationIterationCount: "infinite",
          animationTimingFunction: "ease-out",
        },
        style,
      ]}
    >
      {children}
    </Animated.View>
  );
}
