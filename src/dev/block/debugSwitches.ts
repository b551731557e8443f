import { useReactiveVar } from "@apollo/client/react";
import {
  amplitudeDebug,
  appsFlyerDebugPropertiesVar,
  appsflyerDebugNotificationVar,
  brazeDebugSettingsVar,
  brazeDebugVar,
  debugSettings,
} from "@/analytics/debugHolders";
import { VeskStorage, VeskStorageIds } from "@/session/storage";

function remember(key: VeskStorageIds, isOn: boolean) {
  if (isOn) VeskStorage.set(key, true);
  else VeskStorage.delete(key);
}

/** Which events are shown as they are sent. Each turn of a switch empties what it had caught. */
export function useEventSwitches() {
  const { amplitudeNotificationsOn } = useReactiveVar(debugSettings);
  const { brazeNotificationOn } = useReactiveVar(brazeDebugSettingsVar);
  const { appsflyerDebugNotificationOn } = useReactiveVar(appsflyerDebugNotificationVar);

  return [
    { name: "Amplitude", isOn: amplitudeNotificationsOn, turn: turnAnalytics },
    { name: "Braze", isOn: brazeNotificationOn, turn: turnMarketing },
    { name: "AppsFlyer", isOn: appsflyerDebugNotificationOn, turn: turnAttribution },
  ];
}

function turnAnalytics(isOn: boolean) {
  amplitudeDebug([]);
  remember(VeskStorageIds.AmplitudeNotificationsOn, isOn);
  debugSettings({ amplitudeNotificationsOn: isOn });
}

function turnMarketing(isOn: boolean) {
  brazeDebugVar([]);
  remember(VeskStorageIds.BrazeNotificationsOn, isOn);
  brazeDebugSettingsVar({ brazeNotificationOn: isOn });
}

function turnAttribution(isOn: boolean) {
  appsFlyerDebugPropertiesVar([]);
  remember(VeskStorageIds.AppsFlyerDebugNotificationsOn, isOn);
  appsflyerDebugNotificationVar({ appsflyerDebugNotificationOn: isOn });
}
