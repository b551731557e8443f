/*
 * Shows a sheet that only explains the grades and takes no input. The usual grades come first,
 * then a divider, then V as the alternative to them. Each row combines the filled icon with the
 * label and subtitle lines from the shared tables, so a change of wording there also reaches the
 * sheet in which sellers choose a grade.
 */
import { StyleSheet, Text, View } from "react-native";
import type { ItemConditionEnum } from "@/api/graphql/enums";
import { IconCondition } from "@/features/conditions/IconCondition";
import { ItemConditionLabels, ItemConditionSubtitles } from "@/features/conditions/labels";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { BottomSheetHeaderGeneral } from "@/ui/overlay/sheet/header";

/**
 * The order here is the order on the sheet. V is left out because it has its own row below the
 * divider.
 */
const usualGrades: ItemConditionEnum[] = ["SS", "S", "A", "B"];

/** Explains the grades. */
export function ModalConditionSelect() {
  return (
    <View style={styles.sheet}>
      <BottomSheetHeaderGeneral title="상품 등급" />
      {usualGrades.map((condition) => (
        <OptionCondition key={condition} condition={condition} />
      ))}
      <View style={styles.or}>
        <View style={styles.rule} />
        <Text style={styles.orText}>OR</Text>
        <View style={styles.rule} />
      </View>
      <OptionCondition condition="V" />
    </View>
  );
}

/**
 * The text of a line is also its key, so the lines of one grade must differ from each other.
 */
function OptionCondition({ condition }: { condition: ItemConditionEnum }) {
  return (
    <View style={styles.option}>
      <IconCondition condition={condition} />
      <View style={styles.texts}>
        <Text style={styles.label}>{ItemConditionLabels[condition]}</Text>
        {ItemConditionSubtitles[condition].map((line) => (
          <Text key={line} style={styles.line}>
            - {line}
          </Text>
        ))}
      </View>
    </View>
  );
}

/**
 * The divider has fixed widths: two rules of 137 and two gaps of 12 take 298, plus the word
 * between them.
 */
const styles = StyleSheet.create({
  sheet: { paddingBottom: 20 },
  option: { flexDirection: "row", gap: 14, paddingHorizontal: 20, paddingBottom: 16 },
  texts: { flex: 1 },
  label: { ...fonts.bodyText.medium14, color: colors.gray.gray900 },
  line: { ...fonts.bodyText.regular13, color: colors.gray.gray700 },
  or: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: 12, paddingBottom: 16 },
  rule: { width: 137, height: 1, backgroundColor: colors.gray.gray300 },
  orText: { ...fonts.bodyText.regular12, color: colors.gray.gray500 },
});
