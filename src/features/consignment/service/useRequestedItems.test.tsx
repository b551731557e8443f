// @vitest-environment jsdom

import { expect, test, vi } from "vitest";
import { serveShop } from "@/api/graphql/shop.fixture";
import { updateOneOfRequestedItemList, useRequestedItems } from "@/features/consignment/service/useRequestedItems";
import { eventually } from "@/platform/eventually.fixture";
import { showHook } from "@/platform/showHook.fixture";
import { Holders } from "@/state/holders.fixture";
import { SELLER_ID } from "../../../../operator/world/seed/people";

test("an end reached twice, and a page that answers after a refresh, neither double nor lose a request", async () => {
  const { world, sent } = await serveShop(SELLER_ID);
  const results = showHook(useRequestedItems, Holders);
  const list = () => results[results.length - 1];
  const holds = (count: number) =>
    eventually(() => expect(list()).toMatchObject({ isFetching: false, items: { length: count } }));
  vi.stubGlobal("IS_REACT_ACT_ENVIRONMENT", false);
  await holds(10);

  list()?.loadMore();
  list()?.loadMore();
  await holds(20);
  expect(sent("userGetRequestedItems")).toHaveLength(2);

  list()?.loadMore();
  await list()?.reload();
  await holds(10);
  list()?.loadMore();
  await holds(20);
  list()?.loadMore();
  await holds(22);
  expect(list()?.hasMore).toBe(false);
  const newestFirst = world.consignments.all.sort((one, other) => other.createdAt - one.createdAt);
  expect(list()?.items.map(({ id }) => id)).toEqual(newestFirst.map(({ id }) => id));

  const changed = list()?.items[14];
  updateOneOfRequestedItemList(changed && { ...changed, productName: "바뀐 이름" });
  await eventually(() => expect(list()?.items.findIndex(({ productName }) => productName === "바뀐 이름")).toBe(14));
});
