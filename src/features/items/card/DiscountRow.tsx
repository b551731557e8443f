import { StyleSheet, Text, View } from "react-native";
import { colors } from "@/tokens/colors";

interface DiscountRowProps {
  percentage: number;
  /** The formatted price before the discount, without "원". */
  before: string;
}

export function DiscountRow({ percentage, before }: DiscountRowProps) {
  return (
    <View style={styles.row}>
      <Text style={styles.percentage}>{percentage}%</Text>
      <Text style={styles.before} numberOfLines={1}>
        {before}원
      </Text>
    </View>
  );
}

const text = { fontFamily: "Pretendard-Medium", fontSize: 12, lineHeight: 16 };

const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 4, marginTop: 2 },
  percentage: { ...text, color: colors.red.red800 },
  before: { ...text, flexShrink: 1, color: colors.gray.gray600, textDecorationLine: "line-through" },
});
