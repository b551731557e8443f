import { StyleSheet, Text } from "react-native";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { PressArea } from "@/ui/press/PressArea";

interface HeaderTextButtonProps {
  label: string;
  /** Otherwise it is pale, and does nothing. */
  isEnabled: boolean;
  color?: string;
  onPress: () => void;
}

/** The word at the right of a header that takes a screen's work a step further. */
export function HeaderTextButton({ label, isEnabled, color = colors.gray.gray900, onPress }: HeaderTextButtonProps) {
  return (
    <PressArea disabled={!isEnabled} reach={14} style={styles.button} onPress={onPress}>
      <Text style={[fonts.body.b16, { color }, !isEnabled && styles.pale]}>{label}</Text>
    </PressArea>
  );
}

const styles = StyleSheet.create({ button: { marginRight: 12 }, pale: { opacity: 0.4 } });
