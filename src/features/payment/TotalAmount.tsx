import { StyleSheet, Text, View } from "react-native";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { won } from "@/ui/format/number";

interface TotalProps {
  amount?: number;
}

export function TotalAmount({ amount }: TotalProps) {
  return (
    <View style={styles.column}>
      <Text style={styles.caption}>총 결제 금액</Text>
      <Text style={styles.amount}>{won(amount)}</Text>
    </View>
  );
}

export function TotalRow({ amount }: TotalProps) {
  return (
    <View style={styles.row}>
      <Text style={styles.label}>총 결제 금액</Text>
      <Text style={styles.amount}>{won(amount)}</Text>
    </View>
  );
}

const { gray } = colors;

const styles = StyleSheet.create({
  column: { flex: 1 },
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", paddingTop: 16 },
  caption: { ...fonts.bodyText.regular12, color: gray.gray700 },
  label: { ...fonts.label.semiBold15, color: gray.gray900 },
  amount: { ...fonts.label.bold18, color: gray.gray900 },
});
