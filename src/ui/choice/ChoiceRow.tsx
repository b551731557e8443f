import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, Text, type TextStyle, type ViewStyle } from "react-native";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { PressArea } from "@/ui/press/PressArea";
import type { Reach } from "@/ui/press/reach";

export interface ChoiceProps {
  checked: boolean;
  onPress: () => void;
  /** The text beside the mark. If there are children, only screen readers use it. */
  label?: string;
  /** The accessibility label of a mark without text. */
  name?: string;
  /** Replaces the label. */
  children?: ReactNode;
  /** The position of the mark. With "end", the row fills its parent. */
  markAt?: "start" | "end";
  disabled?: boolean;
  reach?: Reach;
  style?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
}

interface ChoiceRowProps extends ChoiceProps {
  role: "checkbox" | "radio";
  mark: ReactNode;
}

/** The common part of `CheckBox` and `RadioRow`: a mark and its text. */
export function ChoiceRow(props: ChoiceRowProps) {
  const { checked, label, name, mark, markAt = "start", children, style, labelStyle, onPress, ...area } = props;
  return (
    <PressArea
      {...area}
      label={name ?? label}
      aria-checked={checked}
      style={[styles.row, markAt === "end" && styles.spread, area.disabled && styles.disabled, style]}
      onPress={() => onPress()}
    >
      {markAt === "start" && mark}
      {children ?? (label ? <Text style={[styles.label, labelStyle]}>{label}</Text> : null)}
      {markAt === "end" && mark}
    </PressArea>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
  spread: { justifyContent: "space-between" },
  disabled: { opacity: 0.4 },
  label: { ...fonts.body.l14, flexShrink: 1, color: colors.gray.gray900 },
});
