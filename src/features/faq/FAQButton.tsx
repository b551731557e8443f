import { useReactiveVar } from "@apollo/client/react";
import { StyleSheet, Text } from "react-native";
import Animated, { css } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { THE_FAQ } from "@/navigation/links/webPages";
import { linkNavigator } from "@/routes/linkNavigator";
import { useFrontNavigation } from "@/routes/useTypeCastedNavigate";
import { BOTTOM_TAB_HEIGHT } from "@/tokens/bottomTabSize";
import { colors } from "@/tokens/colors";
import { appFontStyle } from "@/tokens/designFonts";
import { keyboardHeightVar } from "@/ui/keyboard/keyboard";
import { PressArea } from "@/ui/press/PressArea";

interface FAQButtonProps {
  /** The distance from the parent's bottom edge. By default, the button is above the tab bar. */
  bottom?: number;
  /** Moves the button up, because a notice is shown above the tab bar. */
  inCompleteAlarm?: boolean;
  /** Moves the button out of the window, because it would cover a text. */
  isHidden?: boolean;
}

export const FAQ_BUTTON_SIZE = 48;
const MARGIN = 16;
const ABOVE_TABS = BOTTOM_TAB_HEIGHT + 14;
export const ALARM_HEIGHT = 70;

/** A floating button that opens the FAQ. */
export function FAQButton({ bottom, inCompleteAlarm = false, isHidden = false }: FAQButtonProps) {
  const navigation = useFrontNavigation();
  const insets = useSafeAreaInsets();
  const keyboardHeight = useReactiveVar(keyboardHeightVar);
  if (keyboardHeight) return null;

  return (
    <Animated.View
      style={[
        styles.place,
        motion.slide,
        {
          bottom: bottom || insets.bottom + ABOVE_TABS + (inCompleteAlarm ? ALARM_HEIGHT : 0),
          transform: [{ translateX: isHidden ? FAQ_BUTTON_SIZE + MARGIN : 0 }],
        },
      ]}
    >
      <PressArea
        style={styles.circle}
        onPress={() => linkNavigator(navigation).push("ScreenCommonWebView", { path: THE_FAQ })}
      >
        <Text style={styles.text}>FAQ</Text>
      </PressArea>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: { position: "absolute", right: MARGIN, zIndex: 10 },
  circle: {
    width: FAQ_BUTTON_SIZE,
    height: FAQ_BUTTON_SIZE,
    borderRadius: FAQ_BUTTON_SIZE / 2,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: colors.black,
  },
  text: { ...appFontStyle.Body["13_Medium"], color: colors.white },
});

const motion = css.create({ slide: { transitionProperty: "transform", transitionDuration: 200 } });
