import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { ItemDto_Condition, itemDto_ConditionToJSON } from "@/api/protocol/records/item";
import { FilterBottomSheetFooter } from "@/features/filters/FilterBottomSheetFooter";
import { appliedScreen } from "@/features/filters/filterEvents";
import { OptionRow } from "@/features/filters/panels/OptionRow";
import { type PanelProps, useFilterPanel, useMultiSelect } from "@/features/filters/panels/useFilterPanel";
import { defaultFilterData } from "@/state/slices/filter";
import { Conditions } from "@/ui/picture/Conditions";

const { SS, S, A, B, V } = ItemDto_Condition;

const grades = [
  { grade: SS, title: "새 상품", lines: ["미사용 새상품"] },
  { grade: S, title: "상태 최상", lines: ["1-2회 실착한 정도의 상태", "눈에 띄는 사용감 또는 오염 없음"] },
  { grade: A, title: "상태 양호", lines: ["10회 이내 실착한 정도의 상태", "미세한 사용감 또는 오염 있음"] },
  { grade: B, title: "상태 보통", lines: ["10회 이상 실착한 정도의 상태", "자연스러운 사용감 또는 오염 있음"] },
  { grade: V, title: "빈티지", lines: ["발매된 지 10년 이상 지났거나, 현재 단종되어 구할 수 없는 상품"] },
];

export function FilterCondition({ filterType }: PanelProps) {
  const { stored, apply } = useFilterPanel(filterType);
  const { chosen, toggle, reset } = useMultiSelect(stored.conditions?.selectedConditions);
  const logEvent = useLogEvent();

  function onApply() {
    const selectedConditions = [...chosen].sort((one, other) => one - other);
    const names = selectedConditions.map(itemDto_ConditionToJSON).join(", ");
    const buttonTitle = names || defaultFilterData.conditions.buttonTitle;
    logEvent({
      event_id: EnumBrazeEventIds.TapConditionFilterApply,
      screen: appliedScreen(filterType),
      condition: buttonTitle,
    });
    apply({ conditions: { buttonTitle, selectedConditions } });
  }

  return (
    <>
      {grades.map(({ grade, title, lines }) => (
        <OptionRow
          key={title}
          title={title}
          lines={lines}
          bullet="-"
          icon={<Conditions condition={itemDto_ConditionToJSON(grade)} />}
          isChosen={chosen.includes(grade)}
          onPress={() => toggle(grade)}
        />
      ))}
      <FilterBottomSheetFooter
        resetButton={{ title: "초기화", active: chosen.length > 0, onPress: reset }}
        applyButton={{ title: "적용하기", onPress: onApply }}
      />
    </>
  );
}
