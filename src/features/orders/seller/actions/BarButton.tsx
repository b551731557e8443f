import { StyleSheet, Text } from "react-native";
import { colors } from "@/tokens/colors";
import { type FontStyle, fonts } from "@/tokens/fonts";
import { PressArea } from "@/ui/press/PressArea";

interface BarButtonProps {
  text: string;
  ground: string;
  font?: FontStyle;
  /** Fades the text. Like the ground, it says nothing of whether a press counts. */
  isFaint?: boolean;
  disabled: boolean;
  onPress: () => void;
}

export function BarButton(props: BarButtonProps) {
  const { text, ground, font, isFaint = false, disabled, onPress } = props;
  return (
    <PressArea disabled={disabled} style={[styles.button, { backgroundColor: ground }]} onPress={onPress}>
      <Text style={[styles.text, font, isFaint && styles.faint]}>{text}</Text>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  button: { flex: 1, height: 52, borderRadius: 2, alignItems: "center", justifyContent: "center" },
  text: { ...fonts.label.semiBold16, color: colors.white },
  faint: { opacity: 0.5 },
});
