import { useReactiveVar } from "@apollo/client/react";
import { useEffect } from "react";
import { reportingFailure } from "@/api/graphql/errorReports";
import { setAnalyticsUserId, setAnalyticsUserProperties } from "@/platform/analytics";
import { setMarketingAttribute, setMarketingFirstName, setMarketingPhoneNumber } from "@/platform/marketing";
import type { MarketingValue } from "@/platform/marketing/types";
import { setMonitoringAttributes, setMonitoringUser } from "@/platform/monitoring";
import { userVar } from "@/state/person/session";
import type { UserRecord } from "@/state/person/userRecord";

type Properties = Record<string, unknown>;

/** Keeps the analytics services informed of who is signed in. After a sign-out they keep the last person. */
export function useSetUserProperties() {
  const user = useReactiveVar(userVar);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the same person fetched again is no news
  useEffect(() => {
    void reportingFailure(() => sendUser(user));
  }, [JSON.stringify(user)]);
}

/** Adds to what the analytics services know of the person. */
export function setUsetProperties(properties: Properties): Promise<void> {
  return reportingFailure(async () => {
    setMarketingAttributes(properties);
    await setAnalyticsUserProperties(asTexts(properties));
    await setMonitoringAttributes(properties);
  });
}

async function sendUser(user: UserRecord | null) {
  if (!user?.id) return;
  const properties = withoutSecrets(user);
  setMarketingAttributes(properties);
  await setAnalyticsUserId(user.id);
  await setAnalyticsUserProperties(asTexts(properties));
  setMarketingFirstName(user.name ?? "");
  setMarketingPhoneNumber(user.phoneNumber ?? "");
  await setMonitoringAttributes(properties);
  await setMonitoringUser({ id: user.id, name: user.name ?? undefined });
}

/** With any of these, whoever reads the services could act as the person, or would know their bank accounts. */
function withoutSecrets({
  accessToken,
  sendbirdAccessToken,
  brandPayCustomerKey,
  settlementMethods,
  ...properties
}: UserRecord): Properties {
  return properties;
}

const isHeld = (value: unknown) => value !== undefined && value !== null;

function setMarketingAttributes(properties: Properties) {
  for (const [name, value] of Object.entries(properties)) {
    if (isHeld(value)) setMarketingAttribute(name, asPlainData(value));
  }
}

const asPlainData = (value: unknown): MarketingValue => JSON.parse(JSON.stringify(value));

function asTexts(properties: Properties): Record<string, string> {
  return Object.fromEntries(Object.entries(properties).map(([name, value]) => [name, asText(value)]));
}

function asText(value: unknown): string {
  if (!isHeld(value)) return "";
  return typeof value === "object" ? JSON.stringify(value) : String(value);
}
