import { StyleSheet } from "react-native";
import Animated, { css } from "react-native-reanimated";
import { colors } from "@/tokens/colors";
import { PressArea } from "@/ui/press/PressArea";

interface SwitchProps {
  label: string;
  isOn: boolean;
  disabled?: boolean;
  onPress: () => void;
}

export function Switch({ label, isOn, disabled = false, onPress }: SwitchProps) {
  return (
    <PressArea
      role="switch"
      aria-checked={isOn}
      label={label}
      disabled={disabled}
      reach={8}
      style={[styles.track, (isOn || disabled) && styles.dark]}
      onPress={onPress}
    >
      <Animated.View style={[motion.knob, { transform: [{ translateX: isOn ? 20 : 0 }] }]} />
    </PressArea>
  );
}

const styles = StyleSheet.create({
  track: { width: 50, height: 30, padding: 2, borderRadius: 15, backgroundColor: colors.gray.gray400 },
  dark: { backgroundColor: colors.gray.gray900 },
});

const motion = css.create({
  knob: {
    width: 26,
    height: 26,
    borderRadius: 13,
    backgroundColor: colors.white,
    transitionProperty: "transform",
    transitionDuration: "100ms",
    transitionTimingFunction: "linear",
  },
});
