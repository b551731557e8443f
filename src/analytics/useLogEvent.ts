import { brazeDebugSettingsVar, brazeDebugVar } from "@/analytics/debugHolders";
import { showAmplitudeDebugPopup } from "@/analytics/eventHistory";
import type { EnumBrazeEventIds } from "@/analytics/events";
import { type EventProperties, logEvent } from "@/analytics/logEvent";
import { sharedEventPropertiesData } from "@/analytics/sharedEventProperties";
import { EnumAmplitudePaymentType } from "@/analytics/values";
import { appConfig } from "@/config/appConfig";
import { VeskStorage, VeskStorageIds } from "@/session/storage";
import { deviceInfo } from "@/state/shell/device";
import { userVar } from "@/state/user/session";

/**
 * Returns the function with which screens log events. It is stable, so effects can depend on it.
 * `useLogEvent<string>()` also accepts event names that come from the server.
 */
export function useLogEvent<Id extends string = EnumBrazeEventIds>(): (event: EventProperties<Id>) => void {
  return logCompletedEvent;
}

/** The same for code outside of components. */
export function logCompletedEvent(event: EventProperties<string>) {
  if (appConfig.IS_DEVELOPMENT && brazeDebugSettingsVar().brazeNotificationOn) {
    brazeDebugVar([...brazeDebugVar(), { ...event }]);
  }
  const completeEvent = { ...sharedEventPropertiesData(), ...getCommonProperties(), ...event };
  // Reads the stored setting, because the one in memory is restored only after the first events.
  if (appConfig.IS_DEVELOPMENT && VeskStorage.getBoolean(VeskStorageIds.AmplitudeNotificationsOn))
    showAmplitudeDebugPopup(completeEvent);
  void logEvent(completeEvent);
}

function getCommonProperties() {
  const user = userVar();
  const { payment_type, split_count } = sharedEventPropertiesData();
  return {
    user_id: user?.id,
    sdk_version: appConfig.SDK_VERSION,
    user_ab_test: user?.userAbTest,
    code_push_version: appConfig.APP_VERSION,
    device_id: deviceInfo().value?.uniqueId,
    split_count: payment_type === EnumAmplitudePaymentType.VeskPaySplit ? split_count : 0,
  };
}
