import { useEffect } from "react";
import { askInPopup } from "@/ui/popup/askInPopup";
import { closeOverlays } from "@/ui/popup/closeTopOverlay";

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
      // Its work has ended before the user has answered the question.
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

/** What opens once the user gives up the unsent text. Empty while nothing is asked. */
const waiting: (() => void)[] = [];

function openWaiting() {
  const opening = waiting.splice(0);
  clearSight();
  for (const open of opening) open();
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
  waiting.push(open);
  if (waiting.length > 1) return;
  void askInPopup({
    title: "작성을 취소하시겠습니까?",
    subTitle: "다른 화면으로 이동하면\n작성 중이던 내용이 삭제됩니다.",
    okText: "이동",
    cancelText: "계속 작성",
  }).then((isGivenUp) => {
    if (isGivenUp) openWaiting();
    else waiting.length = 0;
  });
}
