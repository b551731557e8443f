import { useReactiveVar } from "@apollo/client/react";
import { useEffect } from "react";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { VeskStorage, VeskStorageIds } from "@/session/storage";
import { userVar } from "@/state/person/session";
import { deviceInfo } from "@/state/shell/device";

/** Logs the start once it is known on which phone and by whom, and again when that changes. */
export function useStartSession() {
  const logEvent = useLogEvent();
  const { value: device } = useReactiveVar(deviceInfo);
  const user = useReactiveVar(userVar);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the event also tells the person's test group
  useEffect(() => {
    const isSignedIn = VeskStorage.getString(VeskStorageIds.AccessToken) !== undefined;
    if (!device || (isSignedIn && !user?.id)) return;
    logEvent({ event_id: EnumBrazeEventIds.StartSession });
  }, [logEvent, device, user?.id, user?.userAbTest]);
}
