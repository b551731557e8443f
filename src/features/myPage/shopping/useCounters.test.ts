// @vitest-environment jsdom
import { act, useEffect } from "react";
import { expect, test, vi } from "vitest";
import { api } from "@/api/gateway/client";
import { startShop } from "@/api/graphql/shop.fixture";
import { useCounters } from "@/features/myPage/shopping/useCounters";
import { eventually } from "@/platform/eventually.fixture";
import { renderHook } from "@/platform/renderHook.fixture";
import { needUpdateMyPageCountVar } from "@/state/messages/notifications";
import { StateProviders } from "@/state/providers.fixture";
import { queryClient } from "@/state/serverLists/queryClient";
import { mockGateway } from "@/state/slices/gateway.fixture";
import { BUYER_ID } from "../../../../operator/world/seed/people";

vi.mock("@react-navigation/native", async (original) => ({
  ...(await original()),
  useFocusEffect: (effect: () => void) => useEffect(effect, [effect]),
}));

test("a count that could not be loaded is shown as unknown, not as 0", async () => {
  await startShop(BUYER_ID);
  queryClient.setDefaultOptions({ queries: { retry: false } });
  const goOffline = () => vi.spyOn(api, "post").mockRejectedValue(new Error("offline"));
  const outage = goOffline();
  const shown = renderHook(() => useCounters(false), StateProviders);

  async function expectAfterRefresh(purchases: string, sales: string, coupons: string) {
    act(() => void needUpdateMyPageCountVar(true));
    await eventually(() => expect([needUpdateMyPageCountVar(), queryClient.isFetching()]).toEqual([false, 0]));
    await eventually(() => expect(shown.at(-1)).toMatchObject({ purchases, sales, coupons }));
  }

  await expectAfterRefresh("-", "-", "-");

  outage.mockRestore();
  mockGateway({ sellingCountSellingItems: () => ({ totalCount: "0" }), userListUserCoupons: () => ({}) });
  await expectAfterRefresh("-", "0", "0");

  goOffline();
  await expectAfterRefresh("-", "0", "0");
});

test("a count that is missing in the answer is loaded again when the servers are back", async () => {
  vi.restoreAllMocks();
  await startShop(BUYER_ID);
  const sellingCountSellingItems = () => ({ totalCount: "2" });
  mockGateway({ sellingCountSellingItems, gatewayGetInstanceTime: () => ({}) });
  const shown = renderHook(() => useCounters(false), StateProviders);
  await eventually(() => expect(shown.at(-1)).toMatchObject({ purchases: "-", sales: "2" }));

  mockGateway({
    sellingCountSellingItems,
    buyingCountBuyingItems: () => ({ totalCount: "3" }),
    gatewayGetInstanceTime: () => ({}),
  });
  await eventually(() => expect(shown.at(-1)).toMatchObject({ purchases: "3", sales: "2" }));
});
