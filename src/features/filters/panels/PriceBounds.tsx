import { useState } from "react";
import { PanelFooter } from "@/features/filters/panels/PanelFooter";
import { PriceInputs } from "@/features/filters/panels/PriceInputs";
import { isMinAboveMax } from "@/features/filters/panels/priceFields";
import { handleOpenToastMessage } from "@/ui/popup/toast";
import { ToastMessageExistWhenUnmount } from "@/ui/toast/ToastMessageExistWhenUnmount";

interface PriceBoundsProps {
  /** What the fields show at first. */
  initial: { least: string; most: string };
  /** Hears what the fields show; never of a lowest price above the highest. */
  onApply: (least: string, most: string) => void;
}

/** A lowest and a highest price, with the buttons that reset and apply them. */
export function PriceBounds({ initial, onApply }: PriceBoundsProps) {
  const [least, setLeast] = useState(initial.least);
  const [most, setMost] = useState(initial.most);

  function reset() {
    setLeast("");
    setMost("");
  }

  function apply() {
    if (isMinAboveMax(least, most)) handleOpenToastMessage("최소금액이 최대금액보다 높습니다.");
    else onApply(least, most);
  }

  return (
    <>
      <PriceInputs least={least} most={most} onLeast={setLeast} onMost={setMost} />
      <PanelFooter canReset={Boolean(least || most)} onReset={reset} onApply={apply} />
      <ToastMessageExistWhenUnmount />
    </>
  );
}
