import { useAtom } from "jotai";
import { useCallback, useEffect, useId } from "react";
import { visibleTooltipsAtom } from "@/ui/tooltip/visibleTooltips";

interface TooltipState {
  autoClose: boolean;
  isShownOnMount: boolean;
  disabled: boolean;
}

/** The state of one tooltip in the list of visible tooltips. */
export function useTooltip({ autoClose, isShownOnMount, disabled }: TooltipState) {
  const id = useId();
  const [tooltips, setTooltips] = useAtom(visibleTooltipsAtom);

  const hide = useCallback(() => setTooltips((all) => all.filter((tooltip) => tooltip.id !== id)), [id, setTooltips]);
  const show = useCallback(
    () => setTooltips((all) => [...all.filter((tooltip) => tooltip.id !== id), { id, autoClose }]),
    [id, autoClose, setTooltips],
  );

  useEffect(() => {
    if (isShownOnMount && !disabled) show();
    return hide;
  }, [isShownOnMount, disabled, show, hide]);

  return { isVisible: tooltips.some((tooltip) => tooltip.id === id), show, hide };
}
