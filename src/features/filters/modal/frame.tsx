import { useReactiveVar } from "@apollo/client/react";
import { useLogEvent } from "@/analytics/useLogEvent";
import { FilterBottomSheetFooter } from "@/features/filters/FilterBottomSheetFooter";
import { applyShownPanel } from "@/features/filters/modal/apply";
import { canReset, withPanelReset } from "@/features/filters/modal/changes";
import { useShownFilter } from "@/features/filters/modal/filterTargets";
import { EnumFilterCategory, filterModalVar } from "@/state/search/filterModals";
import { BottomSheetHeaderGeneral } from "@/ui/overlay/sheet/header";

const titles: Partial<Record<EnumFilterCategory, string>> = {
  [EnumFilterCategory.Brand]: "브랜드",
  [EnumFilterCategory.Condition]: "상품 등급",
  [EnumFilterCategory.Price]: "가격",
  [EnumFilterCategory.Sort]: "정렬",
  [EnumFilterCategory.Color]: "색상",
  [EnumFilterCategory.TransactionType]: "거래방법",
};

export function FilterModalDraggable() {
  const { category } = useReactiveVar(filterModalVar);
  return <BottomSheetHeaderGeneral title={titles[category] ?? "---"} />;
}

export function FilterModalFooter() {
  const { category, state, change } = useShownFilter();
  const logEvent = useLogEvent();
  return (
    <FilterBottomSheetFooter
      resetButton={{
        title: "초기화",
        active: canReset(state, category),
        onPress: () => change((current) => withPanelReset(current, category)),
      }}
      applyButton={{ title: "적용하기", onPress: () => applyShownPanel(logEvent) }}
    />
  );
}
