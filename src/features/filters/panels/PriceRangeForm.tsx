import { useState } from "react";
import { FilterBottomSheetFooter } from "@/features/filters/FilterBottomSheetFooter";
import { PriceInputs } from "@/features/filters/panels/PriceInputs";
import { isMinAboveMax } from "@/features/filters/panels/priceFields";
import { ToastMessageExistWhenUnmount } from "@/ui/overlay/toast/ToastMessageExistWhenUnmount";
import { handleOpenToastMessage } from "@/ui/overlay/toast/toast";

interface PriceRangeFormProps {
  initial: { min: string; max: string };
  /** Not called if the minimum is above the maximum. */
  onApply: (min: string, max: string) => void;
}

/** The fields for a minimum and a maximum price, with the buttons that reset and apply them. */
export function PriceRangeForm({ initial, onApply }: PriceRangeFormProps) {
  const [min, setMin] = useState(initial.min);
  const [max, setMax] = useState(initial.max);

  function reset() {
    setMin("");
    setMax("");
  }

  function apply() {
    if (isMinAboveMax(min, max)) handleOpenToastMessage("최소금액이 최대금액보다 높습니다.");
    else onApply(min, max);
  }

  return (
    <>
      <PriceInputs min={min} max={max} onMinChange={setMin} onMaxChange={setMax} />
      <FilterBottomSheetFooter
        resetButton={{ title: "초기화", active: Boolean(min || max), onPress: reset }}
        applyButton={{ title: "적용하기", onPress: apply }}
      />
      <ToastMessageExistWhenUnmount />
    </>
  );
}
