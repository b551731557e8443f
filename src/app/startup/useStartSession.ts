import { useReactiveVar } from "@apollo/client/react";
import { useEffect } from "react";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { VeskStorage, VeskStorageIds } from "@/session/storage";
import { deviceInfo } from "@/state/shell/device";
import { userVar } from "@/state/user/session";

/** Logs the start when the device and the user are known, and again when one of them changes. */
export function useStartSession() {
  const logEvent = useLogEvent();
  const { value: device } = useReactiveVar(deviceInfo);
  const user = useReactiveVar(userVar);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the event also reports the user's test group
  useEffect(() => {
    const isSignedIn = VeskStorage.getString(VeskStorageIds.AccessToken) !== undefined;
    if (!device || (isSignedIn && !user?.id)) return;
    logEvent({ event_id: EnumBrazeEventIds.StartSession });
  }, [logEvent, device, user?.id, user?.userAbTest]);
}
