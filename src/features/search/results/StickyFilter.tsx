import { memo, useState } from "react";
import { StyleSheet } from "react-native";
import Animated, { css, cubicBezier } from "react-native-reanimated";
import { FilterList, type FilterListProps } from "@/features/filters/FilterList";
import type { StickyState } from "@/features/search/results/useStickyFilter";

interface StickyFilterProps extends FilterListProps {
  stickyState: StickyState;
}

const SLIDE_MS = 300;
const easeIn = cubicBezier(0.7, 0, 0.84, 0);
const easeOut = cubicBezier(0.16, 1, 0.3, 1);

/** A copy of the list's filter row that slides in when the user scrolls up. The filter is cleared when it unmounts. */
export const StickyFilter = memo(function StickyFilter({ stickyState, ...filter }: StickyFilterProps) {
  const [height, setHeight] = useState(0);
  const isShown = stickyState === "shown";

  return (
    <Animated.View
      aria-hidden={!isShown}
      pointerEvents={isShown ? "auto" : "none"}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={[
        styles.row,
        motion.slide,
        {
          // Transparent until its height is measured, because it cannot be moved off-screen before that.
          opacity: height ? 1 : 0,
          transform: [{ translateY: isShown ? 0 : -height }],
          transitionDuration: stickyState === "gone" ? 0 : SLIDE_MS,
          transitionTimingFunction: isShown ? easeOut : easeIn,
        },
      ]}
    >
      <FilterList {...filter} />
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  row: { position: "absolute", top: 0, left: 0, right: 0 },
});

const motion = css.create({ slide: { transitionProperty: "transform" } });
