import { Text } from "react-native";
import { fieldTexts, SelectBoxContainer } from "@/features/selling/fields/blocks";
import { convertDateToYearMonthString } from "@/features/selling/fields/purchaseMonth";
import { useNoticeDirectTradingInput } from "@/features/selling/form/useNoticeDirectTradingInput";
import { handleUpdateSellingItem, useDraft } from "@/state/selling/draft";
import { EnumSheetViewCategory, pushOntoModalStack } from "@/ui/overlay/modalStack/modalStack";
import { useSheetAnswer } from "@/ui/overlay/modalStack/useSheetAnswer";

const category = EnumSheetViewCategory.MonthYearPicker;

/** The month in which the seller bought the item. */
export function ItemSelectDatePicker() {
  const { month, onPressSelectingWhenToGetIt } = useItemSelectDatePicker();

  return (
    <SelectBoxContainer placeholder="구입 시기" onPress={onPressSelectingWhenToGetIt}>
      {month ? <Text style={fieldTexts.value}>{month}</Text> : null}
    </SelectBoxContainer>
  );
}

function useItemSelectDatePicker() {
  const month = useDraft(({ whenToGetIt }) => convertDateToYearMonthString(whenToGetIt));
  const remindMeetingPlace = useNoticeDirectTradingInput();

  useSheetAnswer(category, ({ value }) => {
    if (value instanceof Date) handleUpdateSellingItem({ whenToGetIt: value });
    remindMeetingPlace();
  });

  return { month, onPressSelectingWhenToGetIt: () => pushOntoModalStack({ category }) };
}
