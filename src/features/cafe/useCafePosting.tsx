import { useAtomValue, useSetAtom } from "jotai";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { PopupContentCafeCopy } from "@/features/cafe/PopupContentCafeCopy";
import { type CafeBoard, postToCafe } from "@/features/cafe/postToCafe";
import { oradelCafeShareValueAtom, writeOnlyClearOradelCafeShareValueAtom } from "@/features/cafe/shareValue";
import { onNaverLogin } from "@/features/signIn/providers";
import { canOpen, openAddress, openInBrowser } from "@/platform/links";
import { useWatchScreen } from "@/ui/overlay/layer/useWatchScreen";
import { closePopup, EnumPopupCategory, openPopup } from "@/ui/overlay/popup/centerPopup";
import { handleOpenToastMessage, showRequestFailedToast } from "@/ui/overlay/toast/toast";

/** Returns a function that publishes the prepared post with the seller's cafe account. */
export function useCafePosting() {
  const post = useAtomValue(oradelCafeShareValueAtom);
  const clearPost = useSetAtom(writeOnlyClearOradelCafeShareValueAtom);
  const logEvent = useLogEvent();
  const watchScreen = useWatchScreen();

  function offerToPaste(boardAddress: string) {
    openPopup({
      open: true,
      category: EnumPopupCategory.Content,
      content: <PopupContentCafeCopy />,
      okText: "확인",
      action: () => {
        logEvent({ event_id: EnumBrazeEventIds.TapShareToOradelPopupOk });
        closePopup();
        openInBrowser(boardAddress).catch(() => undefined);
      },
    });
  }

  return (board: CafeBoard & { url: string }) => {
    const isStillInFront = watchScreen();
    return onNaverLogin(async ({ accessToken }) => {
      const address = await postToCafe(post, board, accessToken);
      if (!isStillInFront()) {
        if (address === undefined) return showRequestFailedToast();
        clearPost(post);
        return handleOpenToastMessage("카페에 게시했습니다.");
      }
      if (address === undefined) return offerToPaste(board.url);
      if (!(await canOpen(address))) return;
      clearPost(post);
      await openAddress(address);
    });
  };
}
