import { useEffect } from "react";
import { setUninstallToken } from "@/platform/attribution";
import { getPushToken } from "@/platform/push";

async function sendPushToken() {
  const token = await getPushToken();
  if (token) await setUninstallToken(token);
}

/** Sends the push token, because the attribution service detects an uninstall by a push that cannot be delivered. */
export function useAppsFlyerUninstallMeasurement() {
  useEffect(() => {
    sendPushToken().catch(() => undefined);
  }, []);
}
