import { useEffect } from "react";
import type { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";

/** Logs that a step has been shown. */
export function useViewEvent(event_id: EnumBrazeEventIds) {
  const logEvent = useLogEvent();
  useEffect(() => logEvent({ event_id }), [logEvent, event_id]);
}
