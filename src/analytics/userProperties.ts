/*
 * Passes user data on to three services, each in its own form: plain JSON data for marketing,
 * strings for analytics and unconverted values for monitoring. The hook follows `userVar` and
 * hands each changed user to `sendUser`, which takes out the secrets before the first call.
 * `setUsetProperties` skips that step, so its callers must not pass secrets. Both run inside
 * `runAndReportErrors`.
 */
import { useReactiveVar } from "@apollo/client/react";
import { useEffect } from "react";
import { runAndReportErrors } from "@/api/graphql/errorReports";
import { setAnalyticsUserId, setAnalyticsUserProperties } from "@/platform/analytics";
import { setMarketingAttribute, setMarketingFirstName, setMarketingPhoneNumber } from "@/platform/marketing";
import type { MarketingValue } from "@/platform/marketing/types";
import { setMonitoringAttributes, setMonitoringUser } from "@/platform/monitoring";
import { userVar } from "@/state/user/session";
import type { UserRecord } from "@/state/user/userRecord";

type Properties = Record<string, unknown>;

/** Sends the signed-in user to the analytics services. A sign-out is not sent. */
export function useSetUserProperties() {
  const user = useReactiveVar(userVar);
  // biome-ignore lint/correctness/useExhaustiveDependencies: an unchanged user is not sent again
  useEffect(() => {
    void runAndReportErrors(() => sendUser(user));
  }, [JSON.stringify(user)]);
}

/** Adds properties to the user in the analytics services. */
export function setUsetProperties(properties: Properties): Promise<void> {
  return runAndReportErrors(async () => {
    setMarketingAttributes(properties);
    await setAnalyticsUserProperties(toStrings(properties));
    await setMonitoringAttributes(properties);
  });
}

async function sendUser(user: UserRecord | null) {
  // An empty id counts as missing too.
  if (!user?.id) return;
  const properties = removeSecrets(user);
  setMarketingAttributes(properties);
  // The awaited calls run one after another. If one rejects, the later ones are not made.
  await setAnalyticsUserId(user.id);
  await setAnalyticsUserProperties(toStrings(properties));
  // A missing name or phone number is sent as an empty text, whereas `setMarketingAttributes`
  // skips missing values.
  setMarketingFirstName(user.name ?? "");
  setMarketingPhoneNumber(user.phoneNumber ?? "");
  await setMonitoringAttributes(properties);
  await setMonitoringUser({ id: user.id, name: user.name ?? undefined });
}

/** Removes tokens and bank accounts, which must not reach external services. */
function removeSecrets({
  accessToken,
  sendbirdAccessToken,
  brandPayCustomerKey,
  settlementMethods,
  ...properties
}: UserRecord): Properties {
  return properties;
}

const hasValue = (value: unknown) => value !== undefined && value !== null;

function setMarketingAttributes(properties: Properties) {
  for (const [name, value] of Object.entries(properties)) {
    // Only null and undefined are skipped; 0, false and "" are sent. Undefined must not get
    // through, because `JSON.stringify` returns undefined for it and `JSON.parse` then throws.
    if (hasValue(value)) setMarketingAttribute(name, toPlainData(value));
  }
}

const toPlainData = (value: unknown): MarketingValue => JSON.parse(JSON.stringify(value));

function toStrings(properties: Properties): Record<string, string> {
  return Object.fromEntries(Object.entries(properties).map(([name, value]) => [name, toText(value)]));
}

/**
 * Objects and lists become JSON, because `String` would turn `{ a: 1 }` into "[object Object]". A
 * missing value becomes "", so analytics still receives its name.
 */
function toText(value: unknown): string {
  if (!hasValue(value)) return "";
  return typeof value === "object" ? JSON.stringify(value) : String(value);
}
