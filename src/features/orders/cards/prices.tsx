import { StyleSheet, Text, View } from "react-native";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";

interface TotalProps {
  label: string;
  amount: string;
  /** True if the order was cancelled. */
  isStruck?: boolean;
  remark?: string | null;
}

export function Total({ label, amount, isStruck = false, remark }: TotalProps) {
  return (
    <View style={styles.total}>
      <Text style={styles.totalLabel}>{label}</Text>
      <Text style={[styles.sum, isStruck && priceStyles.struck]}>{amount}</Text>
      {remark ? <Text style={styles.remark}>{remark}</Text> : null}
    </View>
  );
}

interface DescPriceLabelProps {
  label: string;
  value: string;
  bold?: boolean;
  labelColor?: string;
  valueColor?: string;
  marginBottom?: number;
  /** Shows the free inspection instead of the value. */
  needInspection?: boolean;
}

export function DescPriceLabel(props: DescPriceLabelProps) {
  const { label, value, bold = false, labelColor = gray.gray600, valueColor = gray.gray600, marginBottom = 8 } = props;
  return (
    <View style={[priceStyles.row, { marginBottom }]}>
      <Text style={[priceStyles.label, { color: labelColor }]}>{label}</Text>
      {props.needInspection ? (
        <FreeInspection />
      ) : (
        <Text style={[priceStyles.value, bold && fonts.body.b14, { color: valueColor }]}>{value}</Text>
      )}
    </View>
  );
}

function FreeInspection() {
  return (
    <Text style={priceStyles.value}>
      <Text style={priceStyles.struck}>30,000원</Text> <Text style={fonts.body.b14}>0원</Text>
      {"\n"}
      <Text style={fonts.body.l12}>오픈 기념 무료 검수!</Text>
    </Text>
  );
}

export function PenaltyRows({ amount, paidOn }: { amount?: string; paidOn?: string }) {
  const { error } = colors.context;
  return (
    <>
      {amount ? <DescPriceLabel label="페널티" value={amount} labelColor={error} valueColor={error} /> : null}
      {paidOn ? <DescPriceLabel label="페널티 결제일" value={paidOn} /> : null}
    </>
  );
}

const { gray } = colors;

export const priceStyles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 20 },
  label: { ...fonts.body.l14, color: gray.gray600 },
  value: { ...fonts.body.m14, flex: 1, textAlign: "right", color: gray.gray600 },
  struck: { textDecorationLine: "line-through", color: gray.gray500 },
});

const styles = StyleSheet.create({
  total: { marginBottom: 16, paddingBottom: 12, borderBottomWidth: 2, borderBottomColor: gray.gray900 },
  totalLabel: { ...fonts.body.b14, color: gray.gray900 },
  sum: { ...fonts.label.bold20, textAlign: "right", color: gray.gray900 },
  remark: { ...fonts.body.l13, textAlign: "right", color: colors.red.red800 },
});
