import { eventDefaults } from "@/analytics/eventDefaults";
import { EnumBrazeEventIds } from "@/analytics/events";
import type { EnumAmplitudeReferral } from "@/analytics/values";
import { trackErrorBase } from "@/api/graphql/errorReports";
import type { ScreenName } from "@/config/screenNames";
import * as analytics from "@/platform/analytics";
import type { CommerceParameters } from "@/platform/analytics/types";
import { logMarketingEvent } from "@/platform/marketing";
import { addCustomAction } from "@/platform/monitoring";

type Plain = string | number;
type EventValue =
  | Plain
  | boolean
  | Date
  | readonly string[]
  | Readonly<Record<string, unknown>>
  | readonly Readonly<Record<string, Plain>>[]
  | null
  | undefined;

/** The name and properties of an event, in snake case. */
export interface EventProperties<Id extends string = EnumBrazeEventIds> {
  event_id: Id;
  screen?: EnumAmplitudeReferral | ScreenName | null;
  [property: string]: EventValue;
}

const ignore = () => undefined;

/** Sends an event unchanged. Screens use `useLogEvent`, which adds data about the user and the phone. */
export async function logEvent<Id extends string>(event: EventProperties<Id>): Promise<void> {
  const { event_id: name, ...properties } = event;
  if (!name) return;
  try {
    if (name !== EnumBrazeEventIds.TapNotificationOpen) await analytics.logEvent(name, event).catch(ignore);
    await addCustomAction(name, { vuduzodDatadogActiononProperty: event }).catch(ignore);
    // A property with the value undefined or null also overrides its default.
    logMarketingEvent(name, { ...eventDefaults, ...properties });
  } catch (error) {
    trackErrorBase({ message: "logEvent error", error });
  }
}

/** Logs the analytics service's standard event for a viewed item. */
export async function logGooglaAnalyticsViewItem(parameters: CommerceParameters): Promise<void> {
  await analytics.logViewItem(parameters);
}
