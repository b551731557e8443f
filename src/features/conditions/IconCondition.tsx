/*
 * Draws the icon of a grade in one of two forms. The filled form comes from `Conditions`, while
 * the white one is built here from a bordered box and the letter, so the styles below affect only
 * the white form.
 */
import { StyleSheet, Text, View } from "react-native";
import type { ItemConditionEnum } from "@/api/graphql/enums";
import { grades } from "@/features/conditions/labels";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { Conditions } from "@/ui/picture/Conditions";

/** The icon of a grade: filled, or `white` with a border. Shows nothing for an unknown grade. */
export function IconCondition({ condition, white = false }: { condition?: ItemConditionEnum; white?: boolean }) {
  if (!condition || !grades.includes(condition)) return null;
  if (!white) return <Conditions condition={condition} />;
  // The label gives a screen reader "A등급" instead of the bare letter.
  return (
    <View role="img" aria-label={`${condition}등급`} style={styles.frame}>
      <Text style={styles.letter}>{condition}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    width: 28,
    height: 28,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderRadius: 3,
    borderColor: colors.gray.gray900,
  },
  letter: { ...fonts.label.bold13, color: colors.gray.gray900 },
});
