// @vitest-environment jsdom

import { expect, test, vi } from "vitest";
import { collectReports } from "@/analytics/reports.fixture";
import { AppCommon } from "@/app/AppCommon";
import { onAppState } from "@/platform/appState";
import { bootCustomerChat, isCustomerChatBooted } from "@/platform/customerChat";
import { readDeviceFacts } from "@/platform/device";
import { readDocument } from "@/platform/documents";
import { eventually } from "@/platform/eventually.fixture";
import { onKeyboard } from "@/platform/keyboard";
import { renderScreen } from "@/platform/renderScreen.fixture";
import { VeskStorage, VeskStorageIds } from "@/session/storage";
import { StateProviders } from "@/state/providers.fixture";
import { onGetSellingSearchSellingItems } from "@/state/slices/tradeHistories";
import { store } from "@/state/store";

vi.mock("@/platform/appState", { spy: true });
vi.mock("@/platform/customerChat", { spy: true });
vi.mock("@/platform/device", { spy: true });
vi.mock("@/platform/documents", { spy: true });
vi.mock("@/platform/keyboard", { spy: true });
vi.mock("@/state/slices/tradeHistories", { spy: true });

test("the start-up hooks run in order, and the stored user is restored last", async () => {
  const reports = collectReports();
  const dispatch = vi.spyOn(store, "dispatch");
  const introduced: string[] = [];
  vi.mocked(bootCustomerChat).mockImplementation(async ({ memberId }) => {
    // The first boot, as a visitor, takes longer than the second. The order must still be kept.
    await new Promise((resolve) => setTimeout(resolve, memberId ? 0 : 50));
    introduced.push(memberId);
  });
  VeskStorage.set(VeskStorageIds.AccessToken, "Bearer a");
  VeskStorage.set(VeskStorageIds.UserInfo, JSON.stringify({ id: "7", nickname: "지수" }));

  renderScreen(AppCommon, StateProviders);
  vi.stubGlobal("IS_REACT_ACT_ENVIRONMENT", false);

  const [appController, eventData] = vi.mocked(readDocument).mock.invocationCallOrder;
  const [deviceInfo, firstConnect] = vi.mocked(readDeviceFacts).mock.invocationCallOrder;
  const first = (begun: (...given: never[]) => unknown) => vi.mocked(begun).mock.invocationCallOrder[0];
  const order = [
    appController,
    eventData,
    deviceInfo,
    first(onAppState),
    first(onKeyboard),
    first(isCustomerChatBooted),
    firstConnect,
    first(dispatch),
    first(onGetSellingSearchSellingItems),
  ];
  expect(order).not.toContain(undefined);
  expect(order).toEqual(order.toSorted((a = 0, b = 0) => a - b));
  expect(vi.mocked(readDocument).mock.calls).toEqual([
    ["remote_config/dev/appControllerData/data"],
    ["remote_config/dev/bxEventData/data"],
  ]);

  await eventually(() => expect(reports.analytics).toContainEqual(expect.objectContaining({ event: "start_session" })));
  const sessions = reports.analytics?.filter(({ event }) => event === "start_session");
  expect(sessions).toMatchObject([{ parameters: { user_id: "7" } }]);
  await eventually(() => expect(introduced).toEqual(["", "7"]));
});
