import { StyleSheet, Text } from "react-native";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { PressArea } from "@/ui/press/PressArea";

interface ButtonProps {
  buttonText: string;
  link: () => void;
  /** Adds the margins for the bottom of a sheet. */
  type?: "bottomSheet";
  disabled?: boolean;
}

export function Button({ buttonText, link, type, disabled = false }: ButtonProps) {
  return (
    <PressArea
      disabled={disabled}
      style={[styles.button, type === "bottomSheet" && styles.inSheet, disabled && styles.disabled]}
      onPress={link}
    >
      <Text style={styles.text}>{buttonText}</Text>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  button: {
    height: 52,
    marginHorizontal: 20,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 2,
    backgroundColor: colors.gray.gray900,
  },
  inSheet: { marginTop: 28, marginBottom: 20 },
  disabled: { backgroundColor: colors.context.placeholder },
  text: { ...fonts.label.semiBold16, color: colors.white },
});
