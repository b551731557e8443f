import { amplitudeDebug } from "@/analytics/debugHolders";
import type { EventProperties } from "@/analytics/logEvent";
import { VeskStorage, VeskStorageIds } from "@/session/storage";

const KEPT = 500;

export const eventLines = (event: object = {}) =>
  Object.entries(event)
    .map(([name, value]) => `${name}: ${String(value)}`)
    .join("\n");

/** The events caught on this phone, the oldest first. */
export function readEventHistory(): Record<string, unknown>[] {
  try {
    const history: unknown = JSON.parse(VeskStorage.getString(VeskStorageIds.AmplitudeEvents) ?? "[]");
    return Array.isArray(history) ? history : [];
  } catch {
    return [];
  }
}

/** Hands an event to the developer tools: for a banner, and for the history. */
export function showAmplitudeDebugPopup(event: EventProperties<string>) {
  const { event_id, user_id, device_id, user_ab_test, ...own } = event;
  const record = { event_id, user_id, device_id, user_ab_test, ...own };
  amplitudeDebug([...amplitudeDebug(), { id: Math.random(), title: event_id, body: eventLines(record) }]);
  const history = [...readEventHistory(), { ...record, created_at: Date.now() }];
  VeskStorage.set(VeskStorageIds.AmplitudeEvents, JSON.stringify(history.slice(-KEPT)));
}
