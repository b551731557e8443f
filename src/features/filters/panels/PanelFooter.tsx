import { FilterBottomSheetFooter } from "@/features/filters/FilterBottomSheetFooter";

interface PanelFooterProps {
  canReset: boolean;
  onReset: () => void;
  onApply: () => void;
}

export function PanelFooter({ canReset, onReset, onApply }: PanelFooterProps) {
  return (
    <FilterBottomSheetFooter
      resetButton={{ title: "초기화", active: canReset, onPress: onReset }}
      applyButton={{ title: "적용하기", onPress: onApply }}
    />
  );
}
