// @vitest-environment jsdom
import { act } from "react";
import { expect, test, vi } from "vitest";
import { useSearchLineupList } from "@/features/search/categories/useSearchLineupList";
import { useSearchItemList } from "@/features/search/results/useSearchItemList";
import { eventually } from "@/platform/eventually.fixture";
import { renderHook } from "@/platform/renderHook.fixture";
import { StateProviders } from "@/state/providers.fixture";
import { mockGateway } from "@/state/slices/gateway.fixture";

// Only useIsFocused is replaced. The rest of the module stays real, so the hooks run as on a
// focused screen.
vi.mock("@react-navigation/native", async (original) => ({ ...(await original()), useIsFocused: () => true }));

test("after a failure, each refresh loads the lineups again until it succeeds", async () => {
  mockGateway({});
  const shown = renderHook(() => ({ ...useSearchLineupList(), ...useSearchItemList() }), StateProviders);
  // A function, because each render adds a new entry to shown and only the last one is current.
  const strip = () => shown.at(-1)?.searchLineupList;
  const pull = () => act(async () => shown.at(-1)?.onRefresh());
  // An empty gateway makes the first load fail, which is the state a refresh has to start from.
  await eventually(() => expect(strip()?.status).toBe("Rejected"));

  const discoveryListLineups = vi.fn(() => ({ lineups: [{ name: "보이백" }] }));
  mockGateway({ discoveryListLineups });
  await pull();
  await eventually(() => expect(strip()?.data?.lineups).toMatchObject([{ name: "보이백" }]));

  // This refresh finds a status other than "Rejected", so the call count stays at one.
  await pull();
  expect(discoveryListLineups).toHaveBeenCalledOnce();
});
