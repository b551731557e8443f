import { useCallback } from "react";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { getPushPermission } from "@/platform/push";
import { VeskStorage, VeskStorageIds } from "@/session/storage";
import { closeOneTimePopup, openOneTimePopup } from "@/ui/overlay/popup/oneTimePopup";

const AUTHORISED = 1;
const key = VeskStorageIds.PermitNotification;

/** Earlier versions of the app stored the time as text. */
function hasAnswered(): boolean {
  return VeskStorage.getNumber(key) !== undefined || VeskStorage.getString(key) !== undefined;
}

function saveAnswerTime() {
  VeskStorage.set(key, Date.now());
}

/** Returns a function that offers to turn on notifications, unless they are on or the user has answered before. */
export function useOpenPermitNotifyPopup(): () => Promise<void> {
  const logEvent = useLogEvent();

  return useCallback(async () => {
    const isAnswered = hasAnswered();
    const permission = await getPushPermission().catch(() => undefined);
    if (permission === AUTHORISED) saveAnswerTime();
    if (isAnswered || permission === AUTHORISED || permission === undefined) return;

    const onClose = () => {
      saveAnswerTime();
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
