import { useCallback } from "react";
import { hasEverFocusedDirectInputVar, visibleSelectBoxColorModalVar } from "@/features/selling/form/formState";
import { uploadItemModalVar } from "@/features/selling/name/pickerState";
import { PLACE_MISSING } from "@/features/selling/saving/draftRequests";
import { lacksMeetingPlace } from "@/features/selling/submit/checks";
import { useIsInFront } from "@/routes/useIsInFront";
import { uploadSellingItemVar } from "@/state/selling/draft";
import { modalStack } from "@/ui/overlay/modalStack/modalStack";
import { handleOpenToastMessage } from "@/ui/overlay/toast/toast";

const AFTER_CLOSING_MS = 300;

function remindMeetingPlace() {
  const isCovered = modalStack().stack.length > 0 || uploadItemModalVar().open || visibleSelectBoxColorModalVar();
  if (isCovered || !hasEverFocusedDirectInputVar() || !lacksMeetingPlace(uploadSellingItemVar() ?? {})) return;
  hasEverFocusedDirectInputVar(false);
  setTimeout(() => handleOpenToastMessage(PLACE_MISSING), AFTER_CLOSING_MS);
}

/**
 * Returns a function to call after the keyboard or a sheet has closed. It shows a toast, once, if the seller left the
 * meeting place empty. A link can close a sheet, too, and then the form is covered.
 */
export function useNoticeDirectTradingInput() {
  const isInFront = useIsInFront();
  return useCallback(() => {
    if (isInFront()) remindMeetingPlace();
  }, [isInFront]);
}
