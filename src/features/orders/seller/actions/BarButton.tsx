import { StyleSheet, Text } from "react-native";
import { colors } from "@/tokens/colors";
import { type FontStyle, fonts } from "@/tokens/fonts";
import { PressArea } from "@/ui/press/PressArea";

interface BarButtonProps {
  text: string;
  backgroundColor: string;
  font?: FontStyle;
  /** Fades the text. Does not disable the button. */
  isFaint?: boolean;
  disabled: boolean;
  onPress: () => void;
}

export function BarButton(props: BarButtonProps) {
  const { text, backgroundColor, font, isFaint = false, disabled, onPress } = props;
  return (
    <PressArea disabled={disabled} style={[styles.button, { backgroundColor }]} onPress={onPress}>
      <Text style={[styles.text, font, isFaint && styles.faint]}>{text}</Text>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  button: { flex: 1, height: 52, borderRadius: 2, alignItems: "center", justifyContent: "center" },
  text: { ...fonts.label.semiBold16, color: colors.white },
  faint: { opacity: 0.5 },
});
