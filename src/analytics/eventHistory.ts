import { amplitudeDebug } from "@/analytics/debugHolders";
import type { EventProperties } from "@/analytics/logEvent";
import { VeskStorage, VeskStorageIds } from "@/session/storage";

const MAX_EVENTS = 500;

export const formatEventLines = (event: object = {}) =>
  Object.entries(event)
    .map(([name, value]) => `${name}: ${String(value)}`)
    .join("\n");

/** Returns the events recorded on this phone, oldest first. */
export function readEventHistory(): Record<string, unknown>[] {
  try {
    const history: unknown = JSON.parse(VeskStorage.getString(VeskStorageIds.AmplitudeEvents) ?? "[]");
    return Array.isArray(history) ? history : [];
  } catch {
    return [];
  }
}

/** Adds an event to the banners and the history of the developer tools. */
export function showAmplitudeDebugPopup(event: EventProperties<string>) {
  const { event_id, user_id, device_id, user_ab_test, ...otherProperties } = event;
  const record = { event_id, user_id, device_id, user_ab_test, ...otherProperties };
  amplitudeDebug([...amplitudeDebug(), { id: Math.random(), title: event_id, body: formatEventLines(record) }]);
  const history = [...readEventHistory(), { ...record, created_at: Date.now() }];
  VeskStorage.set(VeskStorageIds.AmplitudeEvents, JSON.stringify(history.slice(-MAX_EVENTS)));
}
