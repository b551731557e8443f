import { useEffect } from "react";
import { watchVar } from "@/state/watchVar";
import { closeOverlays } from "@/ui/popup/closeTopOverlay";
import {
  EnumPopUpModalCategory,
  handleModalVarDismissPop,
  handleModalVarPop,
  modalVar,
  type PopModal,
} from "@/ui/popup/confirmPopup";

/** The open sheets with text that would be lost if they were closed. */
const sheetsAtWork = new Set<symbol>();

/** Declares that the sheet holds text that was typed and not sent yet. */
export function useUnfinishedSheet(isAtWork: boolean) {
  useEffect(() => {
    if (!isAtWork) return;
    const sheet = Symbol();
    sheetsAtWork.add(sheet);
    return () => {
      sheetsAtWork.delete(sheet);
      // Its work has ended before the user has answered the question below.
      if (sheetsAtWork.size === 0 && waiting.length > 0) openWaiting();
    };
  }, [isAtWork]);
}

/** Closes the open sheets that only a screen or a list knows of. */
const closeOwnSheet = new Set<() => void>();

/** Has links close a sheet that `closeOverlays` does not know. Nothing is given while it is closed. */
export function useClosedByLinks(close: (() => void) | undefined) {
  useEffect(() => {
    if (!close) return;
    closeOwnSheet.add(close);
    return () => {
      closeOwnSheet.delete(close);
    };
  }, [close]);
}

function clearSight() {
  closeOverlays();
  for (const close of [...closeOwnSheet]) close();
}

let waiting: (() => void)[] = [];

function openWaiting() {
  const opening = waiting.splice(0);
  handleModalVarDismissPop();
  clearSight();
  for (const open of opening) open();
}

const isQuestion = ({ open, onClick }: PopModal) => open && onClick === openWaiting;

/** What waits is dropped when the user closes the question, but not when another popup takes its place. */
function dropIfDeclined() {
  const stop = watchVar(modalVar, () => {
    const { popModal } = modalVar();
    if (isQuestion(popModal)) return;
    stop();
    if (!popModal.open) waiting = [];
  });
}

/**
 * Opens a page or a sheet where the user sees it: whatever lies over the screen is closed first. A sheet with unsent
 * text stays if the user wants to go on with it, and then nothing opens.
 */
export function openInSight(open: () => void) {
  if (sheetsAtWork.size === 0) {
    clearSight();
    return open();
  }
  const isAsking = isQuestion(modalVar().popModal);
  waiting = isAsking ? [...waiting, open] : [open];
  if (isAsking) return;
  handleModalVarPop({
    open: true,
    category: EnumPopUpModalCategory.ConfirmCancel,
    title: "작성을 취소하시겠습니까?",
    subtitle: "다른 화면으로 이동하면\n작성 중이던 내용이 삭제됩니다.",
    confirmButtonText: "이동",
    cancelButtonText: "계속 작성",
    onClick: openWaiting,
  });
  dropIfDeclined();
}
