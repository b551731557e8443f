// @vitest-environment jsdom
import { beforeEach, expect, test } from "vitest";
import { EnumBrazeEventIds } from "@/analytics/events";
import { type EventProperties, logEvent } from "@/analytics/logEvent";
import { collectReports } from "@/analytics/reports.fixture";
import { sharedEventPropertiesData } from "@/analytics/sharedEventProperties";
import { useLogEvent } from "@/analytics/useLogEvent";
import { eventually } from "@/platform/eventually.fixture";
import { renderHook } from "@/platform/renderHook.fixture";
import { userVar } from "@/state/user/session";

const { TapChat, TapNotificationOpen, StartSession } = EnumBrazeEventIds;

beforeEach(() => {
  userVar(null);
  sharedEventPropertiesData({ event_id: StartSession });
});

/** Returns the properties that the marketing service receives, because only they include the defaults. */
async function eventAtMarketing(log: () => void) {
  const reports = collectReports();
  log();
  await eventually(() => expect(reports.marketing).toHaveLength(1));
  return reports.marketing?.[0]?.properties;
}

const logFromScreen = (event: EventProperties) => renderHook(useLogEvent)[0]?.(event);

test("the screen's properties override the user's, and these override the shared ones", async () => {
  userVar({ id: "7", userAbTest: "a" });
  sharedEventPropertiesData({ event_id: StartSession, user_id: "shared", item_id: "shared", designer: "shared" });

  const event = await eventAtMarketing(() =>
    logFromScreen({ event_id: TapChat, designer: "CHANEL", user_ab_test: "b" }),
  );

  expect(event).toMatchObject({ item_id: "shared", user_id: "7", designer: "CHANEL", user_ab_test: "b" });
  expect(event).toMatchObject({ peer_id: "missing_peer_id", source: "app", environment: "development" });
  expect(event).not.toHaveProperty("event_id");
});

test("a property without a value overrides its default, a missing property does not", async () => {
  const fromScreen = await eventAtMarketing(() => logFromScreen({ event_id: TapChat, keyword: null }));
  expect(fromScreen).toMatchObject({ keyword: null, item_id: "missing_item_id" });
  expect(fromScreen).not.toHaveProperty("user_id");

  const bare = await eventAtMarketing(() => void logEvent({ event_id: TapChat }));
  expect(bare).toMatchObject({ user_id: "user_not_logged_in", user_ab_test: "none" });
});

test.each([
  { shared: { payment_type: "veskpay_split", split_count: 3 }, own: {}, sent: 3 },
  { shared: { payment_type: "veskpay_all", split_count: 3 }, own: {}, sent: 0 },
  { shared: { payment_type: "veskpay_split", split_count: 3 }, own: { split_count: 2 }, sent: 2 },
])("with $shared and the screen's own $own, the split count is $sent", async ({ shared, own, sent }) => {
  sharedEventPropertiesData({ event_id: StartSession, ...shared });
  const event = await eventAtMarketing(() => logFromScreen({ event_id: TapChat, ...own }));
  expect(event).toMatchObject({ split_count: sent });
});

test("an opened notification is not sent to the analytics service, which counts it itself", async () => {
  const reports = collectReports();
  await logEvent({ event_id: TapNotificationOpen });
  await eventually(() => expect(reports.marketing).toHaveLength(1));
  expect(reports.monitoring).toMatchObject([{ action: "notification_open" }]);
  expect(reports.analytics).toBeUndefined();
});

test("an event without a name is not sent", async () => {
  const reports = collectReports();
  await logEvent<string>({ event_id: "", item_id: "1" });
  await logEvent({ event_id: TapChat });
  await eventually(() => expect(reports.marketing).toHaveLength(1));
  expect(reports.analytics).toHaveLength(1);
});
