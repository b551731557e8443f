import { memo } from "react";
import { Text } from "react-native";
import { IconCondition } from "@/features/conditions/IconCondition";
import { grades, ItemConditionLabels } from "@/features/conditions/labels";
import { fieldTexts, SelectBoxContainer } from "@/features/selling/fields/blocks";
import { useHasError } from "@/features/selling/form/formState";
import { useNoticeDirectTradingInput } from "@/features/selling/form/useNoticeDirectTradingInput";
import { handleUpdateSellingItem, useDraft } from "@/state/selling/draft";
import {
  conditionModalSelectedValueVar,
  EnumSheetViewCategory,
  pushOntoModalStack,
} from "@/ui/overlay/modalStack/modalStack";
import { useSheetAnswer } from "@/ui/overlay/modalStack/useSheetAnswer";

const category = EnumSheetViewCategory.UploadConditionSelect;

export const ItemSelectBoxCondition = memo(function ItemSelectBoxCondition() {
  const { condition, onPressSelectingCondition } = useItemSelectBoxCondition();

  return (
    <SelectBoxContainer placeholder="상품 등급" error={useHasError("condition")} onPress={onPressSelectingCondition}>
      {condition !== "UNKNOWN" && (
        <>
          <IconCondition condition={condition} />
          <Text style={fieldTexts.value}>{ItemConditionLabels[condition]}</Text>
        </>
      )}
    </SelectBoxContainer>
  );
});

function useItemSelectBoxCondition() {
  const condition = useDraft((draft) => draft.condition ?? "UNKNOWN");
  const remindMeetingPlace = useNoticeDirectTradingInput();

  useSheetAnswer(category, ({ value }) => {
    const chosen = grades.find((grade) => grade === value);
    if (chosen) handleUpdateSellingItem({ condition: chosen });
    remindMeetingPlace();
  });

  function onPressSelectingCondition() {
    conditionModalSelectedValueVar(condition);
    pushOntoModalStack({ category });
  }

  return { condition, onPressSelectingCondition };
}
