// @vitest-environment jsdom

import { expect, test, vi } from "vitest";
import { startShop } from "@/api/graphql/shop.fixture";
import { updateOneOfRequestedItemList, useRequestedItems } from "@/features/consignment/service/useRequestedItems";
import { eventually } from "@/platform/eventually.fixture";
import { renderHook } from "@/platform/renderHook.fixture";
import { StateProviders } from "@/state/providers.fixture";
import { SELLER_ID } from "../../../../operator/world/seed/people";

test("loading a page twice, or refreshing while a page loads, neither duplicates nor loses a request", async () => {
  const { world, sent } = await startShop(SELLER_ID);
  const results = renderHook(useRequestedItems, StateProviders);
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

  const listed = list()?.items[14];
  if (!listed) throw new Error("The list is too short");
  const { proposalTypes, ...answer } = { ...listed, productName: "바뀐 이름" };
  expect(proposalTypes).toBeDefined();
  updateOneOfRequestedItemList(answer);
  await eventually(() => expect(list()?.items[14]).toEqual({ ...answer, proposalTypes }));
});
