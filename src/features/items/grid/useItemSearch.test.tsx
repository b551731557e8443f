// @vitest-environment jsdom
import { QueryClient, QueryClientProvider } from "@tanstack/react-query";
import { act, type PropsWithChildren, useState } from "react";
import { Provider } from "react-redux";
import { beforeEach, expect, test, vi } from "vitest";
import { ItemDto } from "@/api/protocol/records/item";
import type { SearchItemResult } from "@/api/protocol/records/itemSearch";
import { eventually } from "@/platform/eventually.fixture";
import { renderHook } from "@/platform/renderHook.fixture";
import { defaultSearchParams } from "@/state/search/searchParams";
import { searchItems, setCurrentFollowItemIds } from "@/state/slices/searchItemList";
import { store } from "@/state/store";
import { byReturnedParams, byToken } from "./paging";
import { useItemSearch } from "./useItemSearch";

vi.mock("@/state/slices/searchItemList", async (original) => ({ ...(await original()), searchItems: vi.fn() }));

beforeEach(() => void vi.mocked(searchItems).mockReset());

function page(ids: string, itemTotalCount: number, token?: string): SearchItemResult {
  const items = [...ids].map((id) => ItemDto.create({ id }));
  return { items, itemTotalCount, nextToken: token === undefined ? undefined : { value: token } };
}

function Lists({ children }: PropsWithChildren) {
  const [client] = useState(() => new QueryClient({ defaultOptions: { queries: { retry: false } } }));
  return (
    <Provider store={store}>
      <QueryClientProvider client={client}>{children}</QueryClientProvider>
    </Provider>
  );
}

test.each([
  ["all items are loaded", [page("ab", 2, "t")], false, true],
  ["a further page loads the last items", [page("a", 2, "t"), page("b", 2, "u")], false, true],
  ["there is no token", [page("ab", 9)], false, false],
  ["the token is empty", [page("ab", 9, "")], false, false],
  ["there are more items", [page("ab", 9, "t")], true, true],
])("when %s", (_case, pages, continuesByParams, continuesByToken) => {
  const last = pages.at(-1) ?? expect.unreachable();
  expect([byReturnedParams, byToken].map((paging) => paging(last, pages) !== undefined)).toEqual([
    continuesByParams,
    continuesByToken,
  ]);
});

test("the next page is requested with the parameters that the server returned", () => {
  const first = { ...page("a", 9, "t"), params: { ...defaultSearchParams, queries: ["버킨"] } };
  const second = page("b", 9, "u");
  expect(byReturnedParams(second, [first, second])).toMatchObject({ queries: ["버킨"], nextToken: { value: "u" } });
});

test("a failed page does not end the list, and can be loaded again", async () => {
  const search = vi.mocked(searchItems);
  search.mockResolvedValueOnce(page("ab", 3, "t")).mockRejectedValueOnce(new Error("offline"));
  const shown = renderHook(() => useItemSearch(defaultSearchParams), Lists);
  const list = () => shown.at(-1) ?? expect.unreachable();
  const ids = () =>
    list()
      .items.map(({ id }) => id)
      .join("");

  await eventually(() => expect(ids()).toBe("ab"));
  act(() => list().loadMore());
  await eventually(() => expect(list()).toMatchObject({ hasNextPageFailed: true, hasEnded: false }));

  search.mockResolvedValueOnce(page("bc", 3));
  act(() => list().loadMore());
  await eventually(() => expect(ids()).toBe("abc"));
  expect(list()).toMatchObject({ hasNextPageFailed: false, hasEnded: true });
});

test("a list shows the follows made in it, and is empty after a failed refresh", async () => {
  vi.mocked(searchItems).mockResolvedValueOnce(page("ab", 2)).mockRejectedValueOnce(new Error("offline"));
  const shown = renderHook(() => useItemSearch(defaultSearchParams), Lists);
  const list = () => shown.at(-1) ?? expect.unreachable();
  await eventually(() => expect(list().totalCount).toBe(2));

  act(() => list().followCallback?.({ itemId: "b", isFollowed: true }));
  await eventually(() =>
    expect(list().items).toMatchObject([{ isFollowed: false }, { isFollowed: true, followCount: 1 }]),
  );

  await act(() => list().onRefresh());
  await eventually(() => expect(list()).toMatchObject({ items: [], totalCount: undefined, isLoading: false }));
});

test("a list that keeps its follow counts shows follows made anywhere without changing the counts", async () => {
  vi.mocked(searchItems).mockResolvedValueOnce(page("xy", 2));
  const shown = renderHook(() => useItemSearch(defaultSearchParams, { keepsFollowCounts: true }), Lists);
  const list = () => shown.at(-1) ?? expect.unreachable();
  await eventually(() => expect(list().totalCount).toBe(2));

  const update = { itemId: "y", isFollowed: true };
  await act(async () => {
    store.dispatch(setCurrentFollowItemIds(update));
    list().followCallback?.(update);
  });
  expect(list().items).toMatchObject([{ isFollowed: false }, { isFollowed: true, followCount: 0 }]);
});
