import { useEffect } from "react";
import { closeOverlays } from "@/ui/overlay/layer/closeTopOverlay";
import { ask } from "@/ui/overlay/popup/ask";

/** The open sheets with unsent text. */
const sheetsWithUnsentText = new Set<symbol>();

/** Marks the calling sheet as one with unsent text, so that links ask before they close it. */
export function useUnsentText(hasUnsentText: boolean) {
  useEffect(() => {
    if (!hasUnsentText) return;
    const sheet = Symbol();
    sheetsWithUnsentText.add(sheet);
    return () => {
      sheetsWithUnsentText.delete(sheet);
      // The text was sent before the user has answered the question.
      if (sheetsWithUnsentText.size === 0 && pendingOpens.length > 0) openPending();
    };
  }, [hasUnsentText]);
}

/** Functions that close sheets whose state is in a component. */
const sheetClosers = new Set<() => void>();

/** Makes links close a sheet that `closeOverlays` does not know. Pass undefined while the sheet is closed. */
export function useCloseOnLink(close: (() => void) | undefined) {
  useEffect(() => {
    if (!close) return;
    sheetClosers.add(close);
    return () => {
      sheetClosers.delete(close);
    };
  }, [close]);
}

function closeAllOverlays() {
  closeOverlays();
  for (const close of [...sheetClosers]) close();
}

/** What opens if the user agrees to discard the unsent text. Empty while there is no question. */
const pendingOpens: (() => void)[] = [];

function openPending() {
  const opens = pendingOpens.splice(0);
  closeAllOverlays();
  for (const open of opens) open();
}

/**
 * Closes all overlays, then opens a page or sheet. If a sheet has unsent text, it asks the user first. If the user
 * wants to keep the text, nothing opens.
 */
export function closeOverlaysAndOpen(open: () => void) {
  if (sheetsWithUnsentText.size === 0) {
    closeAllOverlays();
    return open();
  }
  pendingOpens.push(open);
  if (pendingOpens.length > 1) return;
  void ask({
    title: "작성을 취소하시겠습니까?",
    text: "다른 화면으로 이동하면\n작성 중이던 내용이 삭제됩니다.",
    yes: "이동",
    no: "계속 작성",
  }).then((isConfirmed) => {
    if (isConfirmed) openPending();
    else pendingOpens.length = 0;
  });
}
