import { StyleSheet, View } from "react-native";
import Animated, { css } from "react-native-reanimated";
import Svg, { Circle } from "react-native-svg";
import { colors } from "@/tokens/colors";

const SIZE = 36;
const turn = { from: { transform: [{ rotate: "0deg" }] }, to: { transform: [{ rotate: "360deg" }] } };

/** A spinner that covers its parent. With `button`, it is part of the layout instead. */
export function Spinner({ button = false }: { button?: boolean }) {
  return (
    <View style={button ? styles.inline : styles.overlay} role="progressbar" aria-label="불러오는 중">
      <Animated.View style={motion.turning}>
        <Svg width={SIZE} height={SIZE} viewBox="0 0 36 36" fill="none">
          <Circle cx={18} cy={18} r={12} stroke={colors.gray.gray300} strokeWidth={2.5} />
          <Circle
            cx={18}
            cy={18}
            r={12}
            stroke={colors.gray.gray600}
            strokeWidth={2.5}
            strokeLinecap="round"
            strokeDasharray="20 100"
          />
        </Svg>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  overlay: {
    position: "absolute",
    top: 0,
    left: 0,
    width: "100%",
    height: "100%",
    zIndex: 10,
    alignItems: "center",
    justifyContent: "center",
  },
  inline: { flex: 1, alignItems: "center", justifyContent: "center" },
});

const motion = css.create({
  turning: {
    width: SIZE,
    height: SIZE,
    animationName: turn,
    animationDuration: "900ms",
    animationIterationCount: "infinite",
    animationTimingFunction: "linear",
  },
});
