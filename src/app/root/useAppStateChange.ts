import { useEffect } from "react";
import { onRecovery } from "@/api/recovery";
import { onAppState } from "@/platform/appState";
import { appStateVar } from "@/state/user/session";

interface Props {
  getNotiCount: () => Promise<void>;
}

/** Keeps `appStateVar` up to date, and reloads the unread count when the app becomes active and after an outage. */
export function useAppStateChange({ getNotiCount }: Props) {
  useEffect(() => {
    const handleAppState = (state: string) => {
      appStateVar(state);
      if (state === "active") void getNotiCount();
    };
    handleAppState("active");
    return onAppState(handleAppState);
  }, [getNotiCount]);
  useEffect(() => onRecovery(() => void getNotiCount()), [getNotiCount]);
}
