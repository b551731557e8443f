// @vitest-environment jsdom
import { act } from "react";
import { expect, test } from "vitest";
import { startShop } from "@/api/graphql/shop.fixture";
import { usePickupArea } from "@/features/consignment/shipping/pickup/pickupArea";
import { eventually } from "@/platform/eventually.fixture";
import { renderHook } from "@/platform/renderHook.fixture";
import { StateProviders } from "@/state/providers.fixture";
import { closePopup, popupVar } from "@/ui/overlay/popup/centerPopup";
import { SELLER_ID } from "../../../../../operator/world/seed/people";

const SEOUL = "06035";
const FIELD = "userCheckIsValidVeskMile";

test("a failed check does not count as an address out of area, and is repeated", async () => {
  const { injectFault } = await startShop(SELLER_ID);
  injectFault(FIELD, "server fails");
  const results = renderHook(() => usePickupArea(SEOUL), StateProviders);
  await eventually(() => expect(results.at(-1)?.error).toBeDefined());

  injectFault(FIELD, "server fails");
  expect(await act(async () => results.at(-1)?.readIsServed())).toBeUndefined();
  expect(popupVar().payload.open).toBe(true);

  act(closePopup);
  expect(await act(async () => results.at(-1)?.readIsServed())).toBe(true);
});
