import { useEffect } from "react";
import { appsflyerDebugNotificationVar, brazeDebugSettingsVar, debugSettings } from "@/analytics/debugHolders";
import { VeskStorage, VeskStorageIds } from "@/session/storage";

const isOn = (key: VeskStorageIds) => VeskStorage.getBoolean(key) ?? false;

/** Restores which events the developer tools show. */
export function useDebugSwitches() {
  useEffect(() => {
    debugSettings({ ...debugSettings(), amplitudeNotificationsOn: isOn(VeskStorageIds.AmplitudeNotificationsOn) });
    brazeDebugSettingsVar({ brazeNotificationOn: isOn(VeskStorageIds.BrazeNotificationsOn) });
    appsflyerDebugNotificationVar({
      appsflyerDebugNotificationOn: isOn(VeskStorageIds.AppsFlyerDebugNotificationsOn),
    });
  }, []);
}
