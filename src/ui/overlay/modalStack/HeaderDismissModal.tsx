/*
 * Draws the title bar of a sheet and turns a downward swipe on it into the same `cancel` call that
 * the close button makes. A pan responder takes over the touch once it moves down, and
 * `isSwipeDown` judges the gesture only when the finger lifts.
 */
import { useState } from "react";
import { PanResponder, type PanResponderGestureState, StyleSheet, View } from "react-native";
import { BtnCloseBottomSheetBlack } from "@/assets/icons/sheet";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { Heading } from "@/ui/heading/Heading";
import { PressArea } from "@/ui/press/PressArea";

/** The minimum speed of a swipe in points per millisecond, and its maximum horizontal distance in points. */
const gestureRecognizerConfig = { velocityThreshold: 0.05, directionalOffsetThreshold: 50 };

/**
 * The distance moved down does not count here. A `vy` of 0.3 with a `dx` of 20 passes, the same
 * speed with a `dx` of 60 fails, and an upward movement fails because its `vy` is negative.
 */
function isSwipeDown({ vy, dx }: PanResponderGestureState) {
  return (
    vy > gestureRecognizerConfig.velocityThreshold && Math.abs(dx) < gestureRecognizerConfig.directionalOffsetThreshold
  );
}

interface HeaderDismissModalProps {
  title: string;
  cancel: () => void;
}

/** The header of a full-screen stacked sheet. Swiping it down closes the sheet. */
export function HeaderDismissModal({ title, cancel }: HeaderDismissModalProps) {
  // Created once, so the responder keeps the `cancel` of the first render. The caller must pass
  // one that still works after later renders.
  const [swipe] = useState(() =>
    PanResponder.create({
      // Leaves touches that hardly move to the close button, which would otherwise lose its press
      // to the swipe.
      onMoveShouldSetPanResponder: (_event, { dy }) => dy > 5,
      onPanResponderRelease: (_event, gesture) => {
        if (isSwipeDown(gesture)) cancel();
      },
    }),
  );

  return (
    <View style={styles.header} {...swipe.panHandlers}>
      <View style={styles.side} />
      <Heading numberOfLines={1} style={styles.title}>
        {title}
      </Heading>
      <PressArea label="닫기" reach={2} style={styles.close} onPress={cancel}>
        <BtnCloseBottomSheetBlack />
      </PressArea>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    width: "100%",
    height: 56,
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: 8,
    backgroundColor: colors.white,
  },
  /** Keeps the title centered. */
  side: { width: 40 },
  title: { ...fonts.subTitle.b18, flex: 1, textAlign: "center", color: colors.gray.gray900 },
  close: { width: 40, height: 40, alignItems: "center", justifyContent: "center" },
});
