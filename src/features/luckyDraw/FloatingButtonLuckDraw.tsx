import { memo } from "react";
import { StyleSheet, Text } from "react-native";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { PressArea } from "@/ui/press/PressArea";

interface FloatingButtonLuckDrawProps {
  btnName: string;
  disabled?: boolean;
  onClick: () => void;
}

export const FloatingButtonLuckDraw = memo(function FloatingButtonLuckDraw(props: FloatingButtonLuckDrawProps) {
  const { btnName, disabled = false, onClick } = props;
  return (
    <PressArea disabled={disabled} style={[styles.bar, disabled && styles.disabledBar]} onPress={onClick}>
      <Text style={[styles.label, disabled && styles.disabledLabel]}>{btnName}</Text>
    </PressArea>
  );
});

const styles = StyleSheet.create({
  bar: { height: 60, margin: 8, alignItems: "center", justifyContent: "center", backgroundColor: colors.gray.gray900 },
  disabledBar: { backgroundColor: colors.context.placeholder },
  label: { ...fonts.body.b17, color: colors.white },
  disabledLabel: { color: colors.gray.gray300 },
});
