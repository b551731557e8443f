import { makeVar } from "@apollo/client/cache";
import { useContext, useEffect } from "react";
import {
  type CloseReason,
  closeLayers,
  getVisibleLayers,
  hasUnsentText,
  isLayerOpen,
  type Layer,
} from "@/ui/overlay/layer/layers";
import { LayerContext } from "@/ui/overlay/layer/useLayer";
import { ask, type Question } from "@/ui/overlay/popup/ask";
import { closePopup } from "@/ui/overlay/popup/centerPopup";

/** What happens if the user agrees to discard the unsent text. Empty while there is no question. */
const pendingActions: (() => void)[] = [];

function runPending() {
  for (const action of pendingActions.splice(0)) action();
}

/** Marks the calling layer as one with unsent text, so that it asks before it closes. */
export function useUnsentText(isUnsent: boolean) {
  const layer = useContext(LayerContext);
  useEffect(() => {
    if (!isUnsent || !layer) return;
    const part = Symbol();
    layer.unsentParts.add(part);
    return () => {
      layer.unsentParts.delete(part);
      // The text was sent before the user has answered the question.
      if (hasUnsentText() || pendingActions.length === 0) return;
      closePopup();
      runPending();
    };
  }, [isUnsent, layer]);
}

/** Asks whether the unsent text may be discarded, unless this question is already open. */
function askThen(question: Question, action: () => void) {
  pendingActions.push(action);
  if (pendingActions.length > 1) return;
  void ask(question).then((isConfirmed) => {
    if (isConfirmed) runPending();
    else pendingActions.length = 0;
  });
}

/** Asks before a form is closed whose input would be lost. */
export const discardQuestion: Question = {
  title: "작성을 취소하시겠습니까?",
  text: "작성 중이던 내용이 삭제됩니다.",
  yes: "삭제",
  no: "계속 작성",
};

/** Closes a layer. If it has unsent text, asks first. */
export function requestClose(layer: Layer, reason: CloseReason) {
  if (layer.unsentParts.size === 0) return layer.close(reason);
  askThen(discardQuestion, () => isLayerOpen(layer) && layer.close(reason));
}

/** Asks the top layer to close, for the back key. Returns false if nothing covers the screen. */
export function requestCloseTop(): boolean {
  const top = getVisibleLayers().at(-1);
  if (top) requestClose(top, "back");
  return top !== undefined;
}

/** Closes what covers a form with unsent text, because a `Modal` of React Native would also cover the question. */
function uncoverUnsentText() {
  for (const layer of getVisibleLayers().reverse()) {
    if (layer.unsentParts.size > 0) return;
    layer.close("link");
  }
}

/** Whether a link has opened something since the app was started. */
export const hasFollowedLinkVar = makeVar(false);

/**
 * Closes all layers, then opens a page or sheet, for links. If a layer has unsent text, asks first. If the user wants to
 * keep the text, nothing opens.
 */
export function closeLayersAndOpen(open: () => void) {
  function follow() {
    hasFollowedLinkVar(true);
    closeLayers("link");
    open();
  }
  if (!hasUnsentText()) return follow();
  const isAsking = pendingActions.length > 0;
  if (!isAsking) uncoverUnsentText();
  const question = {
    title: "작성을 취소하시겠습니까?",
    text: "다른 화면으로 이동하면\n작성 중이던 내용이 삭제됩니다.",
    yes: "이동",
    no: "계속 작성",
  };
  askThen(question, follow);
}
