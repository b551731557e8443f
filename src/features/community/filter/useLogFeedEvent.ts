import type { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";

export function useLogFeedEvent() {
  const logEvent = useLogEvent();
  return (event_id: EnumBrazeEventIds, properties?: Record<string, string | null>) =>
    logEvent({ event_id, screen: EnumAmplitudeReferral.MomentHome, ...properties });
}
