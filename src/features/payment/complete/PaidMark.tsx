import Animated, { css } from "react-native-reanimated";
import Svg, { Circle, Path } from "react-native-svg";
import { colors } from "@/tokens/colors";

export function PaidMark() {
  return (
    <Animated.View style={motion.spring}>
      <Svg width={64} height={64} viewBox="0 0 64 64" fill="none" aria-hidden>
        <Circle cx={32} cy={32} r={32} fill={colors.gray.gray900} />
        <Path
          d="M20 33l8.5 8.5L45 24"
          stroke={colors.white}
          strokeWidth={3.5}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </Svg>
    </Animated.View>
  );
}

const motion = css.create({
  spring: {
    animationName: {
      "0%": { opacity: 0, transform: [{ scale: 0.3 }] },
      "65%": { opacity: 1, transform: [{ scale: 1.12 }] },
      "100%": { opacity: 1, transform: [{ scale: 1 }] },
    },
    animationDuration: "450ms",
    animationTimingFunction: "ease-out",
  },
});
