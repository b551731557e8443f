import { Easing } from "react-native-reanimated";

/** The props that all sheets of the sheet library share. */
export const sheetDefaults = {
  // Without these, VoiceOver treats the whole sheet as a slider with an English name. The surrounding layer has its own
  // label and role.
  accessible: false,
  accessibilityLabel: "",
  accessibilityRole: "none",
  // The library's default on Android. Its default on iOS and in browsers, a spring, ends 0.4 s after the sheet has left
  // the window, because Reanimated 4 ignores the spring's limits.
  animationConfigs: { duration: 250, easing: Easing.out(Easing.exp) },
} as const;
