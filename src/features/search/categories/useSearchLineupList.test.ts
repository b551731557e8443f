// @vitest-environment jsdom
import { act } from "react";
import { expect, test, vi } from "vitest";
import { useSearchLineupList } from "@/features/search/categories/useSearchLineupList";
import { useSearchItemList } from "@/features/search/results/useSearchItemList";
import { eventually } from "@/platform/eventually.fixture";
import { showHook } from "@/platform/showHook.fixture";
import { Holders } from "@/state/holders.fixture";
import { answerGateway } from "@/state/slices/gateway.fixture";

vi.mock("@react-navigation/native", async (original) => ({ ...(await original()), useIsFocused: () => true }));

test("refused lineups are not waited for, and a pull asks for them again until they have come", async () => {
  answerGateway({});
  const shown = showHook(() => ({ ...useSearchLineupList(), ...useSearchItemList() }), Holders);
  const strip = () => shown.at(-1)?.searchLineupList;
  const pull = () => act(async () => shown.at(-1)?.onRefresh());
  await eventually(() => expect(strip()?.status).toBe("Rejected"));

  const discoveryListLineups = vi.fn(() => ({ lineups: [{ name: "보이백" }] }));
  answerGateway({ discoveryListLineups });
  await pull();
  await eventually(() => expect(strip()?.data?.lineups).toMatchObject([{ name: "보이백" }]));

  await pull();
  expect(discoveryListLineups).toHaveBeenCalledOnce();
});
