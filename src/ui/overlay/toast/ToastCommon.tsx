import { useReactiveVar } from "@apollo/client/react";
import { useEffect } from "react";
import { StyleSheet, Text, useWindowDimensions } from "react-native";
import Animated, { css } from "react-native-reanimated";
import { announce } from "@/platform/screenReader";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { screenWidth } from "@/tokens/screenSize";
import { keyboardHeightVar } from "@/ui/keyboard/keyboard";
import { useCoveredHeight } from "@/ui/overlay/toast/coveredHeight";
import type { VisibleToast } from "@/ui/overlay/toast/toastLayer";
import { PressArea } from "@/ui/press/PressArea";

const GAP = 12;

/** A toast near the bottom of the screen or above the keyboard. */
export function ToastCommon({ text, position, bottomOffset, keyboardOffset, onPress }: VisibleToast) {
  const keyboardHeight = useReactiveVar(keyboardHeightVar);
  const { height } = useWindowDimensions();
  const coveredHeight = useCoveredHeight() + GAP;
  // There is no space above a sheet that fills the window.
  const offset =
    position === "bottom" && coveredHeight < height * 0.8 ? Math.max(bottomOffset, coveredHeight) : bottomOffset;
  useEffect(() => announce(text), [text]);
  const distance = keyboardHeight ? keyboardHeight + keyboardOffset : offset;

  return (
    <Animated.View pointerEvents="box-none" style={[styles.wrapper, motion.slideIn, { [position]: distance }]}>
      <PressArea role={onPress ? "button" : "alert"} disabled={!onPress} style={styles.box} onPress={onPress}>
        <Text style={styles.text} numberOfLines={2}>
          {text}
        </Text>
      </PressArea>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  wrapper: { position: "absolute", left: 0, right: 0, alignItems: "center" },
  box: {
    maxWidth: screenWidth - 80,
    paddingVertical: 10,
    paddingHorizontal: 20,
    borderRadius: 2,
    backgroundColor: "rgba(34, 34, 34, 0.96)",
  },
  text: { ...fonts.body.l13, color: colors.white, textAlign: "center" },
});

const motion = css.create({
  slideIn: {
    animationName: {
      from: { opacity: 0, transform: [{ translateY: 12 }] },
      to: { opacity: 1, transform: [{ translateY: 0 }] },
    },
    animationDuration: "200ms",
    animationTimingFunction: "ease-out",
  },
});
