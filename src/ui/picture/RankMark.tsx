import { StyleSheet, Text } from "react-native";
import { colors } from "@/tokens/colors";

const FIRST_RANKS = 3;

/** A rank, starting from 1. */
export function RankMark({ rank }: { rank: number }) {
  return <Text style={[styles.mark, rank <= FIRST_RANKS && styles.first]}>{rank}</Text>;
}

const styles = StyleSheet.create({
  mark: {
    minWidth: 14,
    fontFamily: "Pretendard-Bold",
    fontSize: 12,
    // Makes two digits fit into the minimum width, so that the texts after all ranks are aligned.
    letterSpacing: -0.75,
    lineHeight: 18,
    textAlign: "center",
    color: colors.gray.gray900,
  },
  first: { color: colors.red.red800 },
});
