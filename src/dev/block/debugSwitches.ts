/*
 * Builds the on/off switches for the debug notifications of three analytics services. The hook
 * reads each state from a reactive variable, so a component that uses it renders again when a
 * switch changes. A setter empties the collected events, then saves the choice on the device, and
 * last updates the variable that the hook reads.
 */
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

/**
 * Off is stored as a missing key, not as `false`, so code that reads the flag has to take an
 * absent value as off.
 */
function storeSwitch(key: VeskStorageIds, isOn: boolean) {
  if (isOn) VeskStorage.set(key, true);
  else VeskStorage.delete(key);
}

/** The switches that show analytics events as they are sent. Changing one deletes the events collected so far. */
export function useEventSwitches() {
  const { amplitudeNotificationsOn } = useReactiveVar(debugSettings);
  const { brazeNotificationOn } = useReactiveVar(brazeDebugSettingsVar);
  const { appsflyerDebugNotificationOn } = useReactiveVar(appsflyerDebugNotificationVar);

  return [
    { name: "Amplitude", isOn: amplitudeNotificationsOn, setOn: setAnalyticsNotifications },
    { name: "Braze", isOn: brazeNotificationOn, setOn: setMarketingNotifications },
    { name: "AppsFlyer", isOn: appsflyerDebugNotificationOn, setOn: setAttributionNotifications },
  ];
}

function setAnalyticsNotifications(isOn: boolean) {
  amplitudeDebug([]);
  storeSwitch(VeskStorageIds.AmplitudeNotificationsOn, isOn);
  // A reactive variable replaces its whole value without merging, so a second field in these
  // settings would have to be copied here too.
  debugSettings({ amplitudeNotificationsOn: isOn });
}

function setMarketingNotifications(isOn: boolean) {
  brazeDebugVar([]);
  storeSwitch(VeskStorageIds.BrazeNotificationsOn, isOn);
  brazeDebugSettingsVar({ brazeNotificationOn: isOn });
}

function setAttributionNotifications(isOn: boolean) {
  appsFlyerDebugPropertiesVar([]);
  storeSwitch(VeskStorageIds.AppsFlyerDebugNotificationsOn, isOn);
  appsflyerDebugNotificationVar({ appsflyerDebugNotificationOn: isOn });
}
