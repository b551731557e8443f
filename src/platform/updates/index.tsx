import { reloadAppAsync } from "expo";
import { checkForUpdateAsync, fetchUpdateAsync, isEnabled, setExtraParamAsync } from "expo-updates";
import { useEffect } from "react";
import { AppState } from "react-native";
import type { Updates } from "./types";

/** The update runs from the next start. If it fails to start, the native library rolls it back. */
async function fetchUpdate(deploymentKey: string): Promise<void> {
  try {
    await setExtraParamAsync("deployment-key", deploymentKey || null);
    const { isAvailable } = await checkForUpdateAsync();
    if (isAvailable) await fetchUpdateAsync();
  } catch {
    // The next return to the foreground retries.
  }
}

const updates: Updates = {
  withUpdates: (Root, deploymentKey) =>
    function UpdatedRoot(props) {
      useEffect(() => {
        if (!isEnabled) return;
        void fetchUpdate(deploymentKey);
        const subscription = AppState.addEventListener("change", (state) => {
          if (state === "active") void fetchUpdate(deploymentKey);
        });
        return () => subscription.remove();
      }, []);
      return <Root {...props} />;
    },
  reloadScripts: () => reloadAppAsync(),
};

export const { withUpdates, reloadScripts } = updates;
