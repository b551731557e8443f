import { useEffect } from "react";
import { watchVar } from "@/state/watchVar";
import {
  type EnumSheetViewCategory,
  type ModalStackAction,
  modalStack,
  popFromModalStack,
} from "@/ui/popup/modalStack";
import { useStableCallback } from "@/ui/timing/useStableCallback";

/** Hears what a stacked sheet answers, a `Cancel` included, and takes the sheet away. The back key gives no answer. */
export function useSheetAnswer(sheet: EnumSheetViewCategory, onAnswer: (answer: ModalStackAction) => void) {
  const hear = useStableCallback(onAnswer);
  useEffect(
    () =>
      watchVar(modalStack, () => {
        const { action } = modalStack();
        if (action?.originalCategory !== sheet) return;
        popFromModalStack(sheet);
        hear(action);
      }),
    [sheet, hear],
  );
}
