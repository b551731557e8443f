import { useAtomValue, useSetAtom } from "jotai";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { PopupContentCafeCopy } from "@/features/cafe/PopupContentCafeCopy";
import { type CafeBoard, postToCafe } from "@/features/cafe/postToCafe";
import { oradelCafeShareValueAtom, writeOnlyClearOradelCafeShareValueAtom } from "@/features/cafe/shareValue";
import { onNaverLogin } from "@/features/signIn/providers";
import { canOpen, openAddress } from "@/platform/links";
import { EnumPopupCategory, openPopup } from "@/ui/popup/centrePopup";
import { EnumConfirmAction, handleSetModalPickerImageConfirm } from "@/ui/popup/imageConfirm";

/** Sends the post that waits, in the name of the seller's account at the cafe. It goes on when the sheet has gone. */
export function useCafePosting() {
  const post = useAtomValue(oradelCafeShareValueAtom);
  const clearPost = useSetAtom(writeOnlyClearOradelCafeShareValueAtom);
  const logEvent = useLogEvent();

  function offerToPaste() {
    openPopup({
      open: true,
      category: EnumPopupCategory.Content,
      content: <PopupContentCafeCopy />,
      okText: "확인",
      // The page on which the post was copied opens the board and closes the popup.
      action: () => {
        logEvent({ event_id: EnumBrazeEventIds.TapShareToOradelPopupOk });
        handleSetModalPickerImageConfirm(EnumConfirmAction.Ok);
      },
    });
  }

  return (board: CafeBoard) =>
    onNaverLogin(async ({ accessToken }) => {
      const address = await postToCafe(post, board, accessToken);
      if (address === undefined) return offerToPaste();
      if (!(await canOpen(address))) return;
      clearPost();
      await openAddress(address);
    });
}
