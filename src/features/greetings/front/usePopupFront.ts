import { useAtomValue } from "jotai";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { readFrontLink } from "@/features/greetings/front/frontLink";
import { useOpenPermitNotifyPopup } from "@/features/greetings/oneTime/useOpenPermitNotifyPopup";
import { BottomSheetPopUpRef } from "@/features/greetings/promotion/atoms";
import { VeskStorage, VeskStorageIds } from "@/session/storage";
import { hideConfirmPopup, type PopModal } from "@/ui/popup/confirmPopup";
import { followLink } from "@/ui/popup/linkRouter";
import { MINUTE } from "@/ui/timing/durations";

const HIDE_MINUTES = 60;
const PAUSE_MS = 500;

/** What the front banner's picture and buttons do, and what is remembered of it. */
export function usePopupFront({ deepLink, nameTag, hideDurationTime }: PopModal) {
  const logEvent = useLogEvent();
  const openPermitNotifyPopup = useOpenPermitNotifyPopup();
  const promotion = useAtomValue(BottomSheetPopUpRef);
  const { target, canHide, hideText, closeText } = readFrontLink(deepLink);
  const isShownOnce = hideDurationTime === 0;

  const remove = () => {
    if (isShownOnce) VeskStorage.set(VeskStorageIds.popupFrontOneTimePopup, true);
    hideConfirmPopup();
  };

  const follow = () => {
    logEvent({ event_id: EnumBrazeEventIds.tap_home_popup_confirm, banner: nameTag });
    remove();
    promotion.current?.close();
    followLink(target);
  };

  const close = () => {
    logEvent({ event_id: EnumBrazeEventIds.tap_home_popup_cancel, banner: nameTag });
    remove();
    setTimeout(openPermitNotifyPopup, PAUSE_MS);
  };

  const hide = () => {
    const until = Date.now() + (hideDurationTime || HIDE_MINUTES) * MINUTE;
    VeskStorage.set(VeskStorageIds.popupFrontExpiredTime, until);
    close();
  };

  return { canHide: isShownOnce && canHide, hideText, closeText, follow, close, hide };
}
