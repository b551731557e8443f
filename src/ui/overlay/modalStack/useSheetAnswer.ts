import { useEffect } from "react";
import { watchVar } from "@/state/watchVar";
import {
  type EnumSheetViewCategory,
  type ModalStackAction,
  modalStack,
  popFromModalStack,
} from "@/ui/overlay/modalStack/modalStack";
import { useStableCallback } from "@/ui/timing/useStableCallback";

/**
 * Calls `onAnswer` with each answer of a stacked sheet, also with `Cancel`, and removes the sheet. The back key sends
 * no answer.
 */
export function useSheetAnswer(sheet: EnumSheetViewCategory, onAnswer: (answer: ModalStackAction) => void) {
  const handleAnswer = useStableCallback(onAnswer);
  useEffect(
    () =>
      watchVar(modalStack, () => {
        const { action } = modalStack();
        if (action?.originalCategory !== sheet) return;
        popFromModalStack(sheet);
        handleAnswer(action);
      }),
    [sheet, handleAnswer],
  );
}
