import { memo } from "react";
import { StyleSheet, Text, View } from "react-native";
import { colors as designColors } from "@/tokens/designColors";

interface ConditionsProps {
  /** The item's grade. Unknown grades render nothing. */
  condition?: string | null;
  large?: boolean;
}

const backgrounds: Partial<Record<string, string>> = {
  V: designColors.Gold[80],
  SS: designColors.Gray[90],
  S: designColors.Gray[80],
  A: designColors.Gray[75],
  B: designColors.Gray[70],
};

/** A badge with the condition of an item. */
export const Conditions = memo(function Conditions({ condition = "A", large = false }: ConditionsProps) {
  const backgroundColor = backgrounds[condition ?? ""];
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
  letter: { fontFamily: "Pretendard-Bold", fontSize: 10, lineHeight: 14, color: designColors.BW[0] },
  largeLetter: { fontSize: 17, lineHeight: 22 },
});
