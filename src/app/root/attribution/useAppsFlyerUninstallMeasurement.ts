import { useEffect } from "react";
import { setUninstallToken } from "@/platform/attribution";
import { getPushToken } from "@/platform/push";

async function handOver() {
  const token = await getPushToken();
  if (token) await setUninstallToken(token);
}

/** The attribution service learns from pushes that no longer arrive that the app was removed. */
export function useAppsFlyerUninstallMeasurement() {
  useEffect(() => {
    handOver().catch(() => undefined);
  }, []);
}
