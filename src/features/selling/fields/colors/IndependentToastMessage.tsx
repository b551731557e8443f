import { makeVar } from "@apollo/client/cache";
import { useReactiveVar } from "@apollo/client/react";
import { useEffect } from "react";
import { StyleSheet, Text } from "react-native";
import Animated, { css } from "react-native-reanimated";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";

const DELAY_MS = 300;
/** 300 ms to appear, 3,000 ms visible, 300 ms to disappear. */
const SHOWN_MS = 3600;

const independentToastVar = makeVar({ text: "" });

export function handleOpenIndependentToast(toast: { text: string }) {
  independentToastVar(toast);
}

function handleCloseIndependentToast() {
  independentToastVar({ text: "" });
}

/** A toast inside a sheet. It closes with the sheet. */
export function IndependentToastMessage() {
  const { text } = useReactiveVar(independentToastVar);

  useEffect(() => handleCloseIndependentToast, []);
  useEffect(() => {
    if (!text) return;
    const timer = setTimeout(handleCloseIndependentToast, DELAY_MS + SHOWN_MS);
    return () => clearTimeout(timer);
  }, [text]);

  if (!text) return null;
  return (
    <Animated.View role="alert" style={[styles.band, motion.pass]}>
      <Text style={styles.text}>{text}</Text>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  band: {
    position: "absolute",
    left: 0,
    right: 0,
    bottom: 122,
    paddingVertical: 10,
    paddingHorizontal: 20,
    pointerEvents: "none",
    backgroundColor: "rgba(34, 34, 34, 0.96)",
  },
  text: { ...fonts.bodyText.regular13, textAlign: "center", color: colors.white },
});

const hidden = { opacity: 0, transform: [{ translateY: 100 }] };
const visible = { opacity: 1, transform: [{ translateY: 0 }] };

const motion = css.create({
  pass: {
    animationName: { from: hidden, "8%": visible, "92%": visible, to: hidden },
    animationDelay: DELAY_MS,
    animationDuration: SHOWN_MS,
    animationFillMode: "both",
  },
});
