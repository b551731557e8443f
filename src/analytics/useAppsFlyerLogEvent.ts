import type { EnumAppsFlyerEventIds } from "@/analytics/attributionEvents";
import { appsFlyerDebugPropertiesVar } from "@/analytics/debugHolders";
import { appConfig } from "@/config/appConfig";
import { logAttributionEvent } from "@/platform/attribution";

type AttributionValue = string | number | boolean | readonly unknown[] | null | undefined;
type AttributionValues = Record<string, AttributionValue>;

/** Returns the function that logs events to the attribution service. It is stable. */
export function useAppsFlyerLogEvent() {
  return logAppsFlyerEvent;
}

function logAppsFlyerEvent(eventName: EnumAppsFlyerEventIds, values: AttributionValues) {
  if (appConfig.IS_DEVELOPMENT) {
    appsFlyerDebugPropertiesVar([...appsFlyerDebugPropertiesVar(), { eventName, ...values }]);
  }
  logAttributionEvent(eventName, values).catch(() => undefined);
}
