// @vitest-environment jsdom
import { expect, test } from "vitest";
import { EnumAppsFlyerEventIds } from "@/analytics/attributionEvents";
import { appsFlyerDebugPropertiesVar } from "@/analytics/debugHolders";
import { collectReports } from "@/analytics/reports.fixture";
import { useAppsFlyerLogEvent } from "@/analytics/useAppsFlyerLogEvent";
import { eventually } from "@/platform/eventually.fixture";
import { renderHook } from "@/platform/renderHook.fixture";

test("attribution events are sent unchanged, and development builds record them", async () => {
  const reports = collectReports();
  const log = renderHook(useAppsFlyerLogEvent)[0];
  log?.(EnumAppsFlyerEventIds.ViewItemPage, { item_id: "1", keyword: null });
  log?.(EnumAppsFlyerEventIds.CompleteSellerRegistration, {});

  await eventually(() =>
    expect(reports.attribution).toMatchObject([
      { event: "view_item_page", values: { item_id: "1", keyword: null } },
      { event: "complete_seller_registration", values: {} },
    ]),
  );
  expect(appsFlyerDebugPropertiesVar()).toEqual([
    { eventName: "view_item_page", item_id: "1", keyword: null },
    { eventName: "complete_seller_registration" },
  ]);
});
