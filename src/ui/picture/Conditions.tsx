import { memo } from "react";
import { StyleSheet, Text, View } from "react-native";
import { colors } from "@/tokens/designColors";

interface ConditionsProps {
  /** An item's grade. Any but the five below draws nothing. */
  condition?: string | null;
  large?: boolean;
}

const grounds: Partial<Record<string, string>> = {
  V: colors.Gold[80],
  SS: colors.Gray[90],
  S: colors.Gray[80],
  A: colors.Gray[75],
  B: colors.Gray[70],
};

/** The badge that tells how well an item is kept. */
export const Conditions = memo(function Conditions({ condition = "A", large = false }: ConditionsProps) {
  const backgroundColor = grounds[condition ?? ""];
  if (!backgroundColor) return null;
  return (
    <View
      style={[styles.badge, large && styles.largeBadge, { backgroundColor }]}
      role="img"
      aria-label={`${condition}등급`}
    >
      <Text style={[styles.letter, large && styles.largeLetter]}>{condition}</Text>
    </View>
  );
});

const styles = StyleSheet.create({
  badge: { width: 18, height: 18, borderRadius: 2, alignItems: "center", justifyContent: "center" },
  largeBadge: { width: 32, height: 32, borderRadius: 3 },
  letter: { fontFamily: "Pretendard-Bold", fontSize: 10, lineHeight: 14, color: colors.BW[0] },
  largeLetter: { fontSize: 17, lineHeight: 22 },
});
