import { StyleSheet, View } from "react-native";
import type { ItemDto_Condition } from "@/api/protocol/records/item";
import { ConditionBadge } from "@/features/items/marks/ConditionBadge";
import { colors } from "@/tokens/colors";

/** An item's grade, left of its price. */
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
});
