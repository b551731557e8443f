import { memo } from "react";
import { StyleSheet, Text, View } from "react-native";
import { ItemDto_Condition } from "@/api/protocol/records/item";
import { colors } from "@/tokens/colors";

interface ConditionBadgeProps {
  condition?: ItemDto_Condition;
  size?: "medium";
}

/** Items with an unknown condition have no badge. */
const letters: Partial<Record<ItemDto_Condition, string>> = {
  [ItemDto_Condition.SS]: "SS",
  [ItemDto_Condition.S]: "S",
  [ItemDto_Condition.A]: "A",
  [ItemDto_Condition.B]: "B",
  [ItemDto_Condition.V]: "V",
};

export const ConditionBadge = memo(function ConditionBadge({ condition, size }: ConditionBadgeProps) {
  const letter = condition === undefined ? undefined : letters[condition];
  if (!letter) return null;
  if (size !== "medium") return <Text style={styles.small}>{letter}</Text>;
  return (
    <View style={styles.medium}>
      <Text style={styles.large}>{letter}</Text>
    </View>
  );
});

/** The condition grade to the left of the price. */
export function GradeBox({ condition }: { condition?: ItemDto_Condition }) {
  return (
    <View style={styles.box}>
      <ConditionBadge condition={condition} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    width: 16,
    height: 16,
    borderRadius: 2,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: colors.gray.gray200,
  },

  small: { fontFamily: "Pretendard-Bold", fontSize: 9, lineHeight: 12, color: colors.gray.gray800 },
  medium: { width: 22, height: 22, alignItems: "center", justifyContent: "center" },
  large: { fontFamily: "Pretendard-Bold", fontSize: 13, lineHeight: 18, color: colors.gray.gray800 },
});
