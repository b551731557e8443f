import { useReactiveVar } from "@apollo/client/react";
import { useNavigation } from "@react-navigation/native";
import { StyleSheet, Text } from "react-native";
import Animated, { css } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { THE_FAQ } from "@/navigation/links/webPages";
import { linkNavigator } from "@/routes/linkNavigator";
import { BOTTOM_TAB_HEIGHT } from "@/tokens/bottomTabSize";
import { colors } from "@/tokens/colors";
import { appFontStyle } from "@/tokens/designFonts";
import { keyboardHeightVar } from "@/ui/keyboard/keyboard";
import { PressArea } from "@/ui/press/PressArea";

interface FAQButtonProps {
  /** From its parent's foot. Without it, the button floats above the tab bar. */
  bottom?: number;
  /** An alarm lies above the tab bar, and the button above that. */
  inCompleteAlarm?: boolean;
  /** It slides out of the window, so that the text beneath it can be read. */
  isAside?: boolean;
}

export const FAQ_BUTTON_SIZE = 48;
const MARGIN = 16;
const ABOVE_TABS = BOTTOM_TAB_HEIGHT + 14;
export const ALARM_HEIGHT = 70;

/** Floats over a page and opens the frequently asked questions. */
export function FAQButton({ bottom, inCompleteAlarm = false, isAside = false }: FAQButtonProps) {
  const navigation = useNavigation();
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
          transform: [{ translateX: isAside ? FAQ_BUTTON_SIZE + MARGIN : 0 }],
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
