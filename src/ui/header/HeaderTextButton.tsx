import { StyleSheet, Text } from "react-native";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { PressArea } from "@/ui/press/PressArea";

interface HeaderTextButtonProps {
  label: string;
  isEnabled: boolean;
  color?: string;
  onPress: () => void;
}

/** A text button on the right side of a header, for example "완료". */
export function HeaderTextButton({ label, isEnabled, color = colors.gray.gray900, onPress }: HeaderTextButtonProps) {
  return (
    <PressArea disabled={!isEnabled} reach={14} style={styles.button} onPress={onPress}>
      <Text style={[fonts.body.b16, { color }, !isEnabled && styles.pale]}>{label}</Text>
    </PressArea>
  );
}

const styles = StyleSheet.create({ button: { marginRight: 12 }, pale: { opacity: 0.4 } });
