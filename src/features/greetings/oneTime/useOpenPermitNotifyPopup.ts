import { useCallback } from "react";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { getPushPermission } from "@/platform/push";
import { VeskStorage, VeskStorageIds } from "@/session/storage";
import { closeOneTimePopup, openOneTimePopup } from "@/ui/popup/oneTimePopup";

const AUTHORISED = 1;
const key = VeskStorageIds.PermitNotification;

/** Some versions of the app kept the time of the answer as text. */
function hasAnswered(): boolean {
  return VeskStorage.getNumber(key) !== undefined || VeskStorage.getString(key) !== undefined;
}

function rememberAnswer() {
  VeskStorage.set(key, Date.now());
}

/**
 * Gives the function that offers to turn on notifications. The offer is made until it is answered, and never where
 * they are permitted already.
 */
export function useOpenPermitNotifyPopup(): () => Promise<void> {
  const logEvent = useLogEvent();

  return useCallback(async () => {
    const isAnswered = hasAnswered();
    const permission = await getPushPermission().catch(() => undefined);
    if (permission === AUTHORISED) rememberAnswer();
    if (isAnswered || permission === AUTHORISED || permission === undefined) return;

    const onClose = () => {
      rememberAnswer();
      closeOneTimePopup();
    };
    openOneTimePopup({
      open: true,
      category: "PopupPermitNotify",
      buttonText: "혜택 알림 켜기",
      buttonState: "notify",
      onClose,
      action: () => {
        onClose();
        logEvent({ event_id: EnumBrazeEventIds.TapMarketingPopupButton });
      },
    });
  }, [logEvent]);
}
