import { useNavigation } from "@react-navigation/native";
import { type ReactNode, useEffect, useRef } from "react";
import { type StyleProp, StyleSheet, Text, type ViewStyle } from "react-native";
import { watchScreen } from "@/routes/watchScreen";
import { doNothing } from "@/state/doNothing";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { showSpinnerUntilDone } from "@/ui/overlay/spinner/backgroundWork";
import { PressArea } from "@/ui/press/PressArea";

const variants = {
  black: { backgroundColor: colors.black, color: colors.white },
  gray900: { backgroundColor: colors.gray.gray900, color: colors.white },
  gray200: { backgroundColor: colors.gray.gray200, color: colors.gray.gray900 },
  gray100: { backgroundColor: colors.gray.gray100, color: colors.gray.gray700 },
  text: { backgroundColor: "transparent", color: colors.gray.gray900 },
};

interface PopupButtonProps {
  label: string;
  icon?: ReactNode;
  variant: keyof typeof variants;
  style?: StyleProp<ViewStyle>;
  onPress: () => unknown;
}

export function PopupButton({ label, icon, variant, style, onPress }: PopupButtonProps) {
  const press = usePressWithSpinner(onPress);
  const { backgroundColor, color } = variants[variant];
  return (
    <PressArea dims style={[styles.button, { backgroundColor }, style]} onPress={press}>
      {icon}
      <Text numberOfLines={1} style={[styles.label, { color }]}>
        {label}
      </Text>
    </PressArea>
  );
}

/** If the popup closes while the press handler is still running, the app shows a spinner until it ends. */
function usePressWithSpinner(onPress: () => unknown) {
  const navigation = useNavigation();
  const showSpinner = useRef(doNothing);
  useEffect(() => () => showSpinner.current(), []);

  return () => {
    const isStillInFront = watchScreen(navigation);
    const work = onPress();
    showSpinner.current = () => showSpinnerUntilDone(work, isStillInFront);
    return work;
  };
}

const styles = StyleSheet.create({
  button: {
    flexDirection: "row",
    gap: 8,
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: 4,
    borderRadius: 2,
  },
  label: { ...fonts.body.m14, flexShrink: 1, textAlign: "center" },
});
