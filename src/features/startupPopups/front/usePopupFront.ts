import { useAtomValue } from "jotai";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { parseFrontLink } from "@/features/startupPopups/front/frontLink";
import { useOpenPermitNotifyPopup } from "@/features/startupPopups/oneTime/useOpenPermitNotifyPopup";
import { BottomSheetPopUpRef } from "@/features/startupPopups/promotion/atoms";
import { followLink } from "@/routes/linkRouter";
import { VeskStorage, VeskStorageIds } from "@/session/storage";
import { hideConfirmPopup, type PopModal } from "@/ui/overlay/confirmPopup/confirmPopup";
import { MINUTE } from "@/ui/timing/durations";

const HIDE_MINUTES = 60;
const NEXT_POPUP_DELAY_MS = 500;

/** The handlers of the front banner's picture and buttons. */
export function usePopupFront({ deepLink, nameTag, hideDurationTime }: PopModal) {
  const logEvent = useLogEvent();
  const openPermitNotifyPopup = useOpenPermitNotifyPopup();
  const promotion = useAtomValue(BottomSheetPopUpRef);
  const { target, canHide, hideText, closeText } = parseFrontLink(deepLink);
  const isOneTime = hideDurationTime === 0;

  const closeBanner = () => {
    if (isOneTime) VeskStorage.set(VeskStorageIds.popupFrontOneTimePopup, true);
    hideConfirmPopup();
  };

  const openLink = () => {
    logEvent({ event_id: EnumBrazeEventIds.tap_home_popup_confirm, banner: nameTag });
    closeBanner();
    promotion.current?.close();
    followLink(target);
  };

  const close = () => {
    logEvent({ event_id: EnumBrazeEventIds.tap_home_popup_cancel, banner: nameTag });
    closeBanner();
    setTimeout(openPermitNotifyPopup, NEXT_POPUP_DELAY_MS);
  };

  const hide = () => {
    const until = Date.now() + (hideDurationTime || HIDE_MINUTES) * MINUTE;
    VeskStorage.set(VeskStorageIds.popupFrontExpiredTime, until);
    close();
  };

  return { canHide: isOneTime && canHide, hideText, closeText, openLink, close, hide };
}
