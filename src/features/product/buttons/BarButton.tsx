import { StyleSheet, Text } from "react-native";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { PressArea } from "@/ui/press/PressArea";

interface BarButtonProps {
  text: string;
  variant?: "primary" | "secondary";
  onPress: () => void;
}

/** A button in the bottom bar. All buttons have equal widths. */
export function BarButton({ text, variant = "primary", onPress }: BarButtonProps) {
  const isPrimary = variant === "primary";
  return (
    <PressArea style={[styles.button, isPrimary && styles.primary]} onPress={onPress}>
      <Text numberOfLines={1} style={[styles.label, isPrimary && styles.primaryLabel]}>
        {text}
      </Text>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  button: {
    flex: 1,
    height: 52,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderRadius: 2,
    borderColor: colors.gray.gray900,
    backgroundColor: colors.white,
  },
  primary: { borderColor: colors.black, backgroundColor: colors.black },
  label: { ...fonts.label.semiBold16, color: colors.gray.gray900 },
  primaryLabel: { color: colors.white },
});
