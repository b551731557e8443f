import { StyleSheet } from "react-native";
import Animated, { css } from "react-native-reanimated";
import { colors } from "@/tokens/colors";
import { PressArea } from "@/ui/press/PressArea";

interface SwitchProps {
  label: string;
  isOn: boolean;
  disabled?: boolean;
  /** Color of the track while the switch is off. */
  offColor?: string;
  onPress: () => void;
}

export function Switch({ label, isOn, disabled = false, offColor = colors.gray.gray400, onPress }: SwitchProps) {
  return (
    <PressArea
      role="switch"
      aria-checked={isOn}
      label={label}
      disabled={disabled}
      reach={8}
      style={[styles.track, { backgroundColor: isOn || disabled ? colors.gray.gray900 : offColor }]}
      onPress={onPress}
    >
      <Animated.View style={[motion.knob, { transform: [{ translateX: isOn ? 20 : 0 }] }]} />
    </PressArea>
  );
}

const styles = StyleSheet.create({
  track: { width: 50, height: 30, padding: 2, borderRadius: 15 },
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
