import { useEffect } from "react";
import { onAppState } from "@/platform/appState";
import { appStateVar } from "@/state/person/session";

interface Props {
  getNotiCount: () => Promise<void>;
}

/** Follows whether the app is in front. Each time it comes there, what is unread is counted anew. */
export function useAppStateChange({ getNotiCount }: Props) {
  useEffect(() => {
    const follow = (state: string) => {
      appStateVar(state);
      if (state === "active") void getNotiCount();
    };
    follow("active");
    return onAppState(follow);
  }, [getNotiCount]);
}
