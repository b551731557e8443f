import { memo } from "react";
import { StyleSheet, Text, View } from "react-native";
import { colors } from "@/tokens/colors";

interface ConditionsProps {
  /** An item's grade. Any but the five below draws nothing. */
  condition?: string | null;
  large?: boolean;
}

const grounds: Partial<Record<string, string>> = {
  V: "#AC8B53",
  SS: "#222225",
  S: "#444447",
  A: "#616166",
  B: "#8B8B92",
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
  letter: { fontFamily: "Pretendard-Bold", fontSize: 10, lineHeight: 14, color: colors.white },
  largeLetter: { fontSize: 17, lineHeight: 22 },
});
