import { reloadAppAsync } from "expo";
import { checkForUpdateAsync, fetchUpdateAsync, isEnabled } from "expo-updates";
import { useEffect } from "react";
import { AppState } from "react-native";
import type { Updates } from "./types";

/** A fetched update runs from the next start on; one that fails to start is rolled back by the system part. */
async function fetchNewerScript(): Promise<void> {
  try {
    const { isAvailable } = await checkForUpdateAsync();
    if (isAvailable) await fetchUpdateAsync();
  } catch {
    // The next return to the foreground looks again.
  }
}

const updates: Updates = {
  withUpdates: (Root) =>
    function UpdatedRoot(props) {
      useEffect(() => {
        if (!isEnabled) return;
        void fetchNewerScript();
        const subscription = AppState.addEventListener("change", (state) => {
          if (state === "active") void fetchNewerScript();
        });
        return () => subscription.remove();
      }, []);
      return <Root {...props} />;
    },
  reloadScripts: () => reloadAppAsync(),
};

export const { withUpdates, reloadScripts } = updates;
