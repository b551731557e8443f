import { StyleSheet, Text, View } from "react-native";
import { type CommissionRate, rateGroups } from "@/features/commission/rates";
import { colors as designColors } from "@/tokens/designColors";
import { appFontStyle } from "@/tokens/designFonts";

/** The consignment commission by brand and model. `bullet` is shown before each list of models. */
export function ConsignmentSellCommissionTable({ bullet = "·" }: { bullet?: string }) {
  return (
    <View style={styles.table}>
      <View style={[styles.row, styles.shaded]}>
        <View style={[styles.cell, styles.rate]}>
          <Text style={styles.strong}>수수료</Text>
        </View>
        <View style={[styles.cell, styles.brand]}>
          <Text style={styles.strong}>브랜드</Text>
        </View>
        <View style={[styles.cell, styles.rest]}>
          <Text style={styles.strong}>모델</Text>
        </View>
      </View>
      {rateGroups.map(({ rate, rows }) => (
        <View key={rate} style={styles.row}>
          <View style={[styles.cell, styles.rate, styles.shaded]}>
            <Text style={styles.strong}>{rate}</Text>
          </View>
          <View style={styles.rest}>
            {rows.map((row) => (
              <RateRow key={"custom" in row ? row.custom : row.brand} row={row} bullet={bullet} />
            ))}
          </View>
        </View>
      ))}
    </View>
  );
}

function RateRow({ row, bullet }: { row: CommissionRate; bullet: string }) {
  if ("custom" in row) {
    return (
      <View style={styles.cell}>
        <Text style={styles.text}>{row.custom}</Text>
      </View>
    );
  }
  return (
    <View style={styles.row}>
      <View style={[styles.cell, styles.brand]}>
        <Text style={[styles.text, styles.centred]}>{row.brand.replaceAll(", ", "\n")}</Text>
      </View>
      <View style={[styles.cell, styles.rest]}>
        <Text style={styles.text}>{`${bullet} ${row.model}`}</Text>
      </View>
    </View>
  );
}

const { Gray } = designColors;

const styles = StyleSheet.create({
  table: { borderTopWidth: 1, borderLeftWidth: 1, borderColor: Gray[40] },
  row: { flexDirection: "row" },
  cell: {
    justifyContent: "center",
    paddingVertical: 6,
    paddingHorizontal: 8,
    borderRightWidth: 1,
    borderBottomWidth: 1,
    borderColor: Gray[40],
  },
  rate: { width: 56, alignItems: "center" },
  brand: { width: 96, alignItems: "center" },
  rest: { flex: 1 },
  shaded: { backgroundColor: Gray[10] },
  strong: { ...appFontStyle.Caption["12_SemiBold"], color: Gray[80] },
  text: { ...appFontStyle.Caption["12_Regular"], color: Gray[75] },
  centred: { textAlign: "center" },
});
