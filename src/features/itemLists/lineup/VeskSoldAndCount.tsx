import { StyleSheet, Text, View } from "react-native";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { transCommaNumber } from "@/ui/format/number";
import { HideSoldCheck } from "@/ui/list/HideSoldCheck";

interface VeskSoldAndCountProps {
  /** Undefined while loading. */
  count: number | undefined;
  /** Whether sold items are included. */
  showAll: boolean;
  handleShowAll: () => void;
}

export function VeskSoldAndCount({ count, showAll, handleShowAll }: VeskSoldAndCountProps) {
  return (
    <View style={styles.row}>
      <View style={styles.words}>
        <Text style={styles.count}>{count !== undefined && transCommaNumber(count)}</Text>
        <Text style={styles.word}>{count !== undefined && "개의 상품"}</Text>
      </View>
      <HideSoldCheck isShowAll={showAll} onPress={handleShowAll} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingTop: 8,
    paddingBottom: 14,
    paddingHorizontal: 16,
  },
  words: { flexDirection: "row", gap: 2 },
  count: { ...fonts.body.b13, color: colors.gray.gray900 },
  word: { ...fonts.body.l13, color: colors.gray.gray900 },
});
