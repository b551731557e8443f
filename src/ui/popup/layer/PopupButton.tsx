import { type ReactNode, useEffect, useRef } from "react";
import { type StyleProp, StyleSheet, Text, type ViewStyle } from "react-native";
import { useWatchScreen } from "@/routes/watchScreen";
import { doNothing } from "@/state/doNothing";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { showWork } from "@/ui/loading/unseenWork";
import { PressArea } from "@/ui/press/PressArea";

const looks = {
  black: { backgroundColor: colors.black, color: colors.white },
  gray900: { backgroundColor: colors.gray.gray900, color: colors.white },
  gray200: { backgroundColor: colors.gray.gray200, color: colors.gray.gray900 },
  gray100: { backgroundColor: colors.gray.gray100, color: colors.gray.gray700 },
  text: { backgroundColor: "transparent", color: colors.gray.gray900 },
};

interface PopupButtonProps {
  label: string;
  icon?: ReactNode;
  look: keyof typeof looks;
  style?: StyleProp<ViewStyle>;
  onPress: () => unknown;
}

/** A button of a popup. */
export function PopupButton({ label, icon, look, style, onPress }: PopupButtonProps) {
  const press = useLastingPress(onPress);
  const { backgroundColor, color } = looks[look];
  return (
    <PressArea dims style={[styles.button, { backgroundColor }, style]} onPress={press}>
      {icon}
      <Text numberOfLines={1} style={[styles.label, { color }]}>
        {label}
      </Text>
    </PressArea>
  );
}

/** The app goes on showing what the press has begun after the popup has closed. */
function useLastingPress(onPress: () => unknown) {
  const watchScreen = useWatchScreen();
  const handOver = useRef(doNothing);
  useEffect(() => () => handOver.current(), []);

  return () => {
    const isStillInFront = watchScreen();
    const work = onPress();
    handOver.current = () => showWork(work, isStillInFront);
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
