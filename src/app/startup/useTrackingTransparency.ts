import { useEffect } from "react";
import { Platform } from "react-native";
import { onAppState } from "@/platform/appState";
import type { AppPhase } from "@/platform/appState/types";
import { getInstalledVersion } from "@/platform/device";
import { initializeFacebook, setAdvertiserTracking } from "@/platform/facebook";
import { getTrackingPermission, requestTrackingPermission } from "@/platform/tracking";
import { convertDotNumberToDecimal } from "@/ui/format/version";

/** Whether this version of the iOS app asks for the permission. Old ones do not. */
export function asksForTracking(version: string): boolean {
  const number = convertDotNumberToDecimal(version);
  return number > 1500 || (number >= 201 && number <= 999);
}

async function startAdvertisingOnAndroid() {
  initializeFacebook();
  await setAdvertiserTracking(true);
}

/** Asks once, while the app is in front. */
async function startAdvertisingWithPermission(phase: AppPhase) {
  if (phase !== "active" || (await getTrackingPermission()) !== "undecided") return;
  if ((await requestTrackingPermission()) === "granted") await setAdvertiserTracking(true);
  initializeFacebook();
}

const startAdvertising = Platform.OS === "android" ? startAdvertisingOnAndroid : startAdvertisingWithPermission;

export function useTrackingTransparency() {
  useEffect(() => {
    if (Platform.OS !== "android" && !asksForTracking(getInstalledVersion())) return;
    return onAppState((phase) => {
      startAdvertising(phase).catch(() => undefined);
    });
  }, []);
}
