import { StyleSheet, Text } from "react-native";
import { colors } from "@/tokens/colors";

const FIRST_RANKS = 3;

/** A place in a ranking, from 1 on. */
export function RankMark({ rank, width = 14 }: { rank: number; width?: number }) {
  return <Text style={[styles.mark, { minWidth: width }, rank <= FIRST_RANKS && styles.first]}>{rank}</Text>;
}

const styles = StyleSheet.create({
  mark: {
    fontFamily: "Pretendard-Bold",
    fontSize: 13,
    lineHeight: 18,
    textAlign: "center",
    color: colors.gray.gray900,
  },
  first: { color: colors.red.red800 },
});
