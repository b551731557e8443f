import { useState } from "react";
import { PanelFooter } from "@/features/filters/panels/PanelFooter";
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
      <PanelFooter canReset={Boolean(min || max)} onReset={reset} onApply={apply} />
      <ToastMessageExistWhenUnmount />
    </>
  );
}
