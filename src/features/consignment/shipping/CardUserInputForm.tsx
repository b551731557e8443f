import { StyleSheet, Text, View } from "react-native";
import { BtnMoreSmall } from "@/assets/icons/arrows";
import type { ShippingAddress } from "@/state/user/userRecord";
import { colors as designColors } from "@/tokens/designColors";
import { appFontStyle } from "@/tokens/designFonts";
import { formatStoredPhoneNumber } from "@/ui/format/text";
import { PressArea } from "@/ui/press/PressArea";

interface CardUserInputFormProps {
  title: string;
  placeholder: string;
  shippingInfo?: ShippingAddress;
  onPress: () => void;
}

/** A form row with the selected address. Press it to select another. */
export function CardUserInputForm({ title, placeholder, shippingInfo, onPress }: CardUserInputFormProps) {
  return (
    <PressArea style={styles.row} onPress={onPress}>
      <View style={styles.lines}>
        <Text style={styles.title}>{title}</Text>
        <Text style={[styles.text, !shippingInfo && styles.placeholder]}>
          {shippingInfo ? addressLines(shippingInfo) : placeholder}
        </Text>
      </View>
      <BtnMoreSmall />
    </PressArea>
  );
}

function addressLines({ name, address: { postalCode, roadAddress, detail, phoneNumber } }: ShippingAddress): string {
  return [name, `(${postalCode}) ${roadAddress}`, detail, formatStoredPhoneNumber(phoneNumber)]
    .filter(Boolean)
    .join("\n");
}

const { Gray } = designColors;

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", paddingVertical: 20, borderBottomWidth: 1, borderColor: Gray[30] },
  lines: { flex: 1, gap: 8 },
  title: { ...appFontStyle.Body["14_SemiBold"], color: Gray[90] },
  text: { ...appFontStyle.Body["15(Reading)_Regular"], color: Gray[80] },
  placeholder: { color: Gray[60] },
});
