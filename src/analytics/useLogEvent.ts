import { brazeDebugSettingsVar, brazeDebugVar } from "@/analytics/debugHolders";
import { showAmplitudeDebugPopup } from "@/analytics/eventHistory";
import type { EnumBrazeEventIds } from "@/analytics/events";
import { type EventProperties, logEvent } from "@/analytics/logEvent";
import { sharedEventPropertiesData } from "@/analytics/sharedEventProperties";
import { EnumAmplitudePaymentType } from "@/analytics/values";
import { appConfig } from "@/config/appConfig";
import { VeskStorage, VeskStorageIds } from "@/session/storage";
import { userVar } from "@/state/person/session";
import { deviceInfo } from "@/state/shell/device";

/**
 * The one way for screens to log an event. The function never changes, so that effects may depend on it.
 * `useLogEvent<string>()` also takes names that the server made up.
 */
export function useLogEvent<Id extends string = EnumBrazeEventIds>(): (event: EventProperties<Id>) => void {
  return logCompletedEvent;
}

/** The same, for code that is no component. */
export function logCompletedEvent(event: EventProperties<string>) {
  if (appConfig.IS_DEVELOPMENT && brazeDebugSettingsVar().brazeNotificationOn) {
    brazeDebugVar([...brazeDebugVar(), { ...event }]);
  }
  const completed = { ...sharedEventPropertiesData(), ...momentProperties(), ...event };
  // The stored switch: the one in memory is read back only after the first screen has logged.
  if (appConfig.IS_DEVELOPMENT && VeskStorage.getBoolean(VeskStorageIds.AmplitudeNotificationsOn))
    showAmplitudeDebugPopup(completed);
  void logEvent(completed);
}

function momentProperties() {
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
