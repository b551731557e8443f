import { useRef, useState } from "react";
import { useLogEvent } from "@/analytics/useLogEvent";
import { sendError } from "@/api/graphql/errorReports";
import { createOnce } from "@/api/outcome";
import { type AlarmSettings, fetchAlarmSettings } from "@/features/notifications/settings/alarmSettings";
import { consentLine, type SwitchState, type SwitchType, switches } from "@/features/notifications/settings/switches";
import { playHaptic } from "@/platform/haptics";
import { userVar } from "@/state/user/session";
import { showFailureToast } from "@/ui/overlay/popup/showFailure";
import { useSendOnce } from "@/ui/timing/sendOnce";

/** Resolves to the stored state. Uses `createOnce`, because a repeated request would toggle the keyword switch back. */
function saveSwitch(type: SwitchType, isOn: boolean) {
  const { read, send } = switches[type];
  return createOnce<SwitchState>(
    JSON.stringify([type, userVar()?.id, isOn]),
    async () => {
      await send(isOn);
      return { isOn, changedAt: Date.now() };
    },
    async () => {
      const stored = read(await fetchAlarmSettings());
      return Boolean(stored.isOn) === isOn ? stored : undefined;
    },
  );
}

/** The switch moves at once, and moves back if the request fails. `line` describes only the saved state. */
export function useNotificationSwitch(type: SwitchType, settings: AlarmSettings, onSaved?: () => unknown) {
  const { text, event, resolver, read } = switches[type];
  const [saved, setSaved] = useState(() => read(settings));
  const [isOn, setIsOn] = useState(Boolean(saved.isOn));
  const selected = useRef(isOn);
  const logEvent = useLogEvent();

  // Sends one request at a time, because the keyword switch can only be toggled, and the others must arrive in order.
  const [save] = useSendOnce(async () => {
    let stored = Boolean(saved.isOn);
    try {
      while (stored !== selected.current) {
        setSaved(await saveSwitch(type, !stored));
        stored = !stored;
        onSaved?.();
      }
    } catch (error) {
      setIsOn(stored);
      showFailureToast(error, "알림 설정을 변경하지 못했습니다. 잠시 후 다시 시도해 주세요.");
      if (resolver) sendError(resolver, error);
    }
  });

  function toggle() {
    selected.current = !isOn;
    setIsOn(!isOn);
    playHaptic("impactMedium");
    logEvent({ event_id: event, status: isOn ? "off" : "on" });
    void save();
  }

  return { isOn, line: text ?? consentLine(saved), toggle };
}
