import { makeVar } from "@apollo/client/cache";
import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { EnumBrazeEventIds } from "@/analytics/events";
import type { EventProperties } from "@/analytics/logEvent";

/** Default properties for all events of screens. They are kept until the app closes. */
export const sharedEventPropertiesData = makeVar<EventProperties>({ event_id: EnumBrazeEventIds.StartSession });

/**
 * Adds a page's properties to all later events, and again when the user returns to the page. Empty properties do not
 * replace earlier ones.
 */
export function useUpdateSharedBrazeData(properties?: EventProperties) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: pages create a new record on every render
  const addProperties = useCallback(() => {
    const known = Object.entries(properties ?? {}).filter(([, value]) => value !== undefined && value !== null);
    Object.assign(sharedEventPropertiesData(), Object.fromEntries(known));
  }, [JSON.stringify(properties)]);
  useFocusEffect(addProperties);
}
