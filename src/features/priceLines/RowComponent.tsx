import { StyleSheet, Text, View } from "react-native";
import { IconInfo14Gray } from "@/assets/icons/notices";
import {
  type FeeSheet,
  feeSheets,
  type PriceLine,
  SAFE_PURCHASE_FEE,
  TRADE_TIME,
  valueText,
} from "@/features/priceLines/priceLine";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { PressArea } from "@/ui/press/PressArea";

interface RowComponentProps {
  priceDescriptionLine: PriceLine;
  onPressIcon: (sheet: FeeSheet) => void;
}

export function RowComponent({ priceDescriptionLine: line, onPressIcon }: RowComponentProps) {
  const sheet = feeSheets[line.key];
  const isWaived = line.isLineDraw != null;

  return (
    <View style={line.key === TRADE_TIME && styles.separated}>
      <View style={styles.row}>
        <Text style={styles.label}>{line.key}</Text>
        {sheet && (
          <PressArea label={`${line.key} 안내`} reach={20} onPress={() => onPressIcon(sheet)}>
            <IconInfo14Gray />
          </PressArea>
        )}
        <View style={styles.values}>
          <Text style={[styles.value, isWaived && styles.waived]}>{valueText(line)}</Text>
          {isWaived && <Text style={styles.value}>무료</Text>}
        </View>
      </View>
      {line.key === SAFE_PURCHASE_FEE && line.caution ? <Text style={styles.caution}>{line.caution}</Text> : null}
    </View>
  );
}

const { gray, red } = colors;

const styles = StyleSheet.create({
  separated: { paddingTop: 12, borderTopWidth: 1, borderTopColor: gray.gray300 },
  row: { flexDirection: "row", alignItems: "center", gap: 4 },
  label: { ...fonts.bodyText.regular14, flexShrink: 1, color: gray.gray700 },
  values: { flexDirection: "row", gap: 6, marginLeft: "auto", paddingLeft: 12 },
  value: { ...fonts.bodyText.medium14, color: gray.gray900 },
  waived: { color: gray.gray500, textDecorationLine: "line-through" },
  caution: {
    ...fonts.bodyText.regular12,
    marginTop: 8,
    paddingVertical: 8,
    paddingHorizontal: 10,
    color: red.red800,
    backgroundColor: red.red100,
  },
});
