/*
 * Shows one radio row for each entry of `grades`, and closes the sheet with the grade that is
 * pressed. The current choice is not a prop: each row reads it from
 * `conditionModalSelectedValueVar`. The new choice leaves through `closeWithValue`, and nothing
 * here writes the variable.
 */
import { useReactiveVar } from "@apollo/client/react";
import { StyleSheet, Text, View } from "react-native";
import type { ItemConditionEnum } from "@/api/graphql/enums";
import { IconCondition } from "@/features/conditions/IconCondition";
import { grades, ItemConditionLabels, ItemConditionSubtitles } from "@/features/conditions/labels";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { RadioRow } from "@/ui/choice/RadioRow";
import type { StackedSheetProps } from "@/ui/overlay/contents";
import { conditionModalSelectedValueVar } from "@/ui/overlay/modalStack/modalStack";
import { BottomSheetHeaderGeneral } from "@/ui/overlay/sheet/header";

type SheetProps = Pick<StackedSheetProps, "closeWithValue">;

/** Lets a seller choose the grade of an item, and returns it to the opener. */
export function ModalUploadConditionSelect({ closeWithValue }: SheetProps) {
  // Uses the whole `grades` list, so a grade added there becomes selectable here. `IconCondition`
  // checks against the same list, so no row lacks its icon.
  return (
    <View role="radiogroup" style={styles.sheet}>
      <BottomSheetHeaderGeneral title="상품 등급" subTitle="실제 상태와 가장 유사한 상품 등급을 선택해주세요." />
      {grades.map((condition) => (
        <FilterModalConditionOptionUpload key={condition} condition={condition} closeWithValue={closeWithValue} />
      ))}
    </View>
  );
}

function FilterModalConditionOptionUpload({
  condition,
  closeWithValue,
}: SheetProps & { condition: ItemConditionEnum }) {
  // If the variable holds none of the grades, no row is checked.
  const chosen = useReactiveVar(conditionModalSelectedValueVar);
  const label = ItemConditionLabels[condition];
  // `closeWithValue(condition)` runs during render and has to return the handler; the sheet closes
  // only when that handler is called by a press.
  return (
    <RadioRow checked={chosen === condition} label={label} style={styles.option} onPress={closeWithValue(condition)}>
      <IconCondition condition={condition} white />
      <View style={styles.texts}>
        <Text style={styles.label}>{label}</Text>
        {ItemConditionSubtitles[condition].map((line) => (
          <Text key={line} style={styles.line}>{`- ${line}`}</Text>
        ))}
      </View>
    </RadioRow>
  );
}

const styles = StyleSheet.create({
  sheet: { paddingBottom: 12 },
  option: { gap: 14, paddingVertical: 10, paddingHorizontal: 20 },
  texts: { flex: 1 },
  label: { ...fonts.label.semiBold15, color: colors.gray.gray900 },
  line: { ...fonts.bodyText.regular14, color: colors.gray.gray600 },
});
