import { makeVar } from "@apollo/client/cache";
import { useEffect } from "react";
import { EnumBrazeEventIds } from "@/analytics/events";
import type { EventProperties } from "@/analytics/logEvent";

/** Lies under every event that a screen logs, from the page that wrote it to the end of the run. */
export const sharedEventPropertiesData = makeVar<EventProperties>({ event_id: EnumBrazeEventIds.StartSession });

/** Lets a page add what it knows to all later events. What it does not know stays as it was. */
export function useUpdateSharedBrazeData(properties?: EventProperties) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: pages build the record anew on every render
  useEffect(() => {
    const known = Object.entries(properties ?? {}).filter(([, value]) => value !== undefined && value !== null);
    Object.assign(sharedEventPropertiesData(), Object.fromEntries(known));
  }, [JSON.stringify(properties)]);
}
