import { Fragment } from "react";
import { StyleSheet, Text, View } from "react-native";
import type { OrderType } from "@/features/checkout/orderType/orderTypes";
import { TradeBadge, TradeNotes } from "@/features/checkout/orderType/tradeLabels";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { RadioRow } from "@/ui/choice/RadioRow";

interface RadioButtonOrderTypeProps {
  data: OrderType[];
  selected?: OrderType["value"];
  isSelect: (value: OrderType["value"]) => void;
}

export function RadioButtonOrderType({ data, selected, isSelect }: RadioButtonOrderTypeProps) {
  return (
    <View role="radiogroup" style={styles.group}>
      {data.map((type) => (
        <Fragment key={type.value}>
          {type.heading && <Text style={styles.heading}>{type.heading}</Text>}
          <Row type={type} isSelected={type.value === selected} onPress={() => isSelect(type.value)} />
        </Fragment>
      ))}
    </View>
  );
}

interface RowProps {
  type: OrderType;
  isSelected: boolean;
  onPress: () => void;
}

function Row({ type: { label, badge, description, notes }, isSelected, onPress }: RowProps) {
  return (
    <RadioRow checked={isSelected} style={[styles.row, isSelected && styles.selectedRow]} onPress={onPress}>
      <View style={styles.texts}>
        <View style={styles.labelRow}>
          <Text style={styles.label}>{label}</Text>
          {badge && <TradeBadge>{badge}</TradeBadge>}
        </View>
        <Text style={styles.description}>{description}</Text>
        {notes && <TradeNotes notes={notes} />}
      </View>
    </RadioRow>
  );
}

const styles = StyleSheet.create({
  group: { gap: 10, paddingHorizontal: 20 },
  heading: { ...fonts.label.semiBold16, marginTop: 14, color: colors.gray.gray900 },
  row: {
    alignItems: "flex-start",
    gap: 10,
    padding: 16,
    borderWidth: 1,
    borderRadius: 2,
    borderColor: colors.gray.gray300,
  },
  selectedRow: { borderColor: colors.gray.gray900 },
  texts: { flex: 1, gap: 4 },
  labelRow: { flexDirection: "row", alignItems: "center", flexWrap: "wrap", gap: 6 },
  label: { ...fonts.label.semiBold15, color: colors.gray.gray900 },
  description: { ...fonts.bodyText.regular13, color: colors.gray.gray700 },
});
