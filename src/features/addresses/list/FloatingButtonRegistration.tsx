/*
 * Renders the button for adding an address; the caller decides what a press does and when it is
 * disabled.
 */
import { StyleSheet, Text } from "react-native";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { PressArea } from "@/ui/press/PressArea";
import { koreanTexts } from "@/ui/strings/texts";

interface FloatingButtonRegistrationProps {
  onClick: () => void;
  disabled?: boolean;
}

/**
 * `disabled` both blocks the press and changes the color. Its style must come after
 * `styles.button`, whose background color it overrides.
 */
export function FloatingButtonRegistration({ onClick, disabled = false }: FloatingButtonRegistrationProps) {
  return (
    <PressArea disabled={disabled} style={[styles.button, disabled && styles.disabled]} onPress={onClick}>
      <Text style={styles.label}>{koreanTexts.address_add}</Text>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  button: {
    height: 48,
    margin: 16,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 2,
    backgroundColor: colors.gray.gray900,
  },
  disabled: { backgroundColor: colors.context.placeholder },
  label: { ...fonts.body.b15, color: colors.white },
});
