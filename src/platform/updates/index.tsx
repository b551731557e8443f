import { reloadAppAsync } from "expo";
import { checkForUpdateAsync, fetchUpdateAsync, isEnabled, setExtraParamAsync } from "expo-updates";
import { useEffect } from "react";
import { AppState } from "react-native";
import type { Updates } from "./types";

/** A fetched update runs from the next start on; one that fails to start is rolled back by the system part. */
async function fetchNewerScript(deploymentKey: string): Promise<void> {
  try {
    await setExtraParamAsync("deployment-key", deploymentKey || null);
    const { isAvailable } = await checkForUpdateAsync();
    if (isAvailable) await fetchUpdateAsync();
  } catch {
    // The next return to the foreground looks again.
  }
}

const updates: Updates = {
  withUpdates: (Root, deploymentKey) =>
    function UpdatedRoot(props) {
      useEffect(() => {
        if (!isEnabled) return;
        void fetchNewerScript(deploymentKey);
        const subscription = AppState.addEventListener("change", (state) => {
          if (state === "active") void fetchNewerScript(deploymentKey);
        });
        return () => subscription.remove();
      }, []);
      return <Root {...props} />;
    },
  reloadScripts: () => reloadAppAsync(),
};

export const { withUpdates, reloadScripts } = updates;
