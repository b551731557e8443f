import { StyleSheet, Text, View } from "react-native";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { PressArea } from "@/ui/press/PressArea";
import { koreanTexts } from "@/ui/strings/texts";

interface FormForModalPostCodeProps {
  labelText: string;
  value?: string;
  onClick: () => void;
}

/** The address field. It opens the search, because the address cannot be typed. */
export function FormForModalPostCode({ labelText, value, onClick }: FormForModalPostCodeProps) {
  return (
    <PressArea style={styles.block} onPress={onClick}>
      <Text style={styles.label}>{labelText}</Text>
      <View style={styles.row}>
        <Text style={[styles.value, !value && styles.placeholder]}>{value || koreanTexts.address_placeholder}</Text>
        <View style={styles.badge}>
          <Text style={styles.badgeText}>{koreanTexts.address_button}</Text>
        </View>
      </View>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  block: { marginBottom: 20, borderBottomWidth: 1, borderBottomColor: colors.gray.gray300 },
  label: { ...fonts.body.b13, marginBottom: 2, color: colors.gray.gray900 },
  row: { minHeight: 52, flexDirection: "row", alignItems: "center", gap: 12, paddingVertical: 10 },
  value: { ...fonts.body.l16, flex: 1, color: colors.gray.gray900 },
  placeholder: { color: colors.context.placeholder },
  badge: {
    paddingVertical: 7,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 2,
    borderColor: colors.gray.gray400,
  },
  badgeText: { ...fonts.body.m12, color: colors.gray.gray900 },
});
