import { useEffect } from "react";
import { onAppState } from "@/platform/appState";
import { appStateVar } from "@/state/user/session";

interface Props {
  getNotiCount: () => Promise<void>;
}

/** Keeps `appStateVar` up to date, and reloads the unread count whenever the app becomes active. */
export function useAppStateChange({ getNotiCount }: Props) {
  useEffect(() => {
    const handleAppState = (state: string) => {
      appStateVar(state);
      if (state === "active") void getNotiCount();
    };
    handleAppState("active");
    return onAppState(handleAppState);
  }, [getNotiCount]);
}
