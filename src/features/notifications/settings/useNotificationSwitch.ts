import { useRef, useState } from "react";
import { useLogEvent } from "@/analytics/useLogEvent";
import { sendError } from "@/api/graphql/errorReports";
import { createOnce } from "@/api/outcome";
import { type AlarmSettings, fetchAlarmSettings } from "@/features/notifications/settings/alarmSettings";
import { consentLine, type SwitchState, type SwitchType, switches } from "@/features/notifications/settings/switches";
import { playHaptic } from "@/platform/haptics";
import { userVar } from "@/state/person/session";
import { toastFailure } from "@/ui/popup/explainFailure";
import { useSendOnce } from "@/ui/timing/sendOnce";

/** Gives what is stored. The keyword switch can only be flipped, so a second request would switch it back. */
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

/** The knob follows a tap at once, and returns when the server refuses. The line below tells only what is saved. */
export function useNotificationSwitch(type: SwitchType, settings: AlarmSettings, onSaved?: () => unknown) {
  const { text, event, resolver, read } = switches[type];
  const [saved, setSaved] = useState(() => read(settings));
  const [isOn, setIsOn] = useState(Boolean(saved.isOn));
  const wanted = useRef(isOn);
  const logEvent = useLogEvent();

  // One request at a time: the keyword switch can only be flipped, and the others must arrive in their order.
  const [save] = useSendOnce(async () => {
    let held = Boolean(saved.isOn);
    try {
      while (held !== wanted.current) {
        setSaved(await saveSwitch(type, !held));
        held = !held;
        onSaved?.();
      }
    } catch (error) {
      setIsOn(held);
      toastFailure(error, "알림 설정을 변경하지 못했습니다. 잠시 후 다시 시도해 주세요.");
      if (resolver) sendError(resolver, error);
    }
  });

  function flip() {
    wanted.current = !isOn;
    setIsOn(!isOn);
    playHaptic("impactMedium");
    logEvent({ event_id: event, status: isOn ? "off" : "on" });
    void save();
  }

  return { isOn, line: text ?? consentLine(saved), flip };
}
