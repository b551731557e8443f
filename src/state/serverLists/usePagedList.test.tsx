// @vitest-environment jsdom
import { QueryClient, QueryClientProvider } from "@tanstack/react-query";
import { act, useState } from "react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { renderHook } from "@/platform/renderHook.fixture";
import { type CursorPageParam, getNextCursorPageParam } from "@/state/serverLists/cursor";
import { usePagedList } from "@/state/serverLists/usePagedList";

interface Page extends Partial<CursorPageParam> {
  rows: string[];
}

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

/** Shows a list whose requests are answered by the test. */
function showList() {
  const requests: { requested: string; resolve: (page: Page) => void; reject: (error: Error) => void }[] = [];
  const client = new QueryClient({ defaultOptions: { queries: { retry: false } } });
  const shown = renderHook(
    () => {
      const [word, search] = useState("bag");
      const list = usePagedList({
        queryKey: [word],
        fetchPage: (cursor?: CursorPageParam) =>
          new Promise<Page>((resolve, reject) => {
            requests.push({ requested: `${word} ${cursor?.nextToken.value ?? "first"}`, resolve, reject });
          }),
        nextCursor: getNextCursorPageParam,
        itemsOf: (page) => page.rows,
        idOf: (row) => row,
      });
      return { ...list, search };
    },
    ({ children }) => <QueryClientProvider client={client}>{children}</QueryClientProvider>,
  );
  const list = () => shown.at(-1);
  const after = (step: () => unknown) =>
    act(async () => {
      step();
      await vi.advanceTimersByTimeAsync(1);
    });
  return {
    list,
    after,
    requested: () => requests.map(({ requested }) => requested),
    loadMore: () => after(() => list()?.loadMore()),
    answer: (index: number, rows: string[], next = "") =>
      after(() => requests[index]?.resolve({ rows, nextToken: { value: next } })),
    fail: (index: number) => after(() => requests[index]?.reject(new Error("refused"))),
  };
}

test("loads one page at a time until the last, and removes duplicate items", async () => {
  const { list, requested, loadMore, answer } = showList();
  await answer(0, ["a", "b"], "2");
  await loadMore();
  await loadMore();
  expect(list()?.isLoadingMore).toBe(true);
  await answer(1, ["b", "c"]);
  await loadMore();

  expect(requested()).toEqual(["bag first", "bag 2"]);
  expect(list()).toMatchObject({ items: ["a", "b", "c"], hasMore: false });
});

test("a refresh loads only the first page, and ignores a page that was still loading", async () => {
  const { list, requested, after, loadMore, answer } = showList();
  await answer(0, ["a"], "2");
  await loadMore();
  await answer(1, ["b"], "3");
  await loadMore();
  await after(() => list()?.onRefresh());
  expect(list()?.refreshing).toBe(true);
  await answer(3, ["new"], "2");
  await answer(2, ["late"]);

  expect(requested()).toEqual(["bag first", "bag 2", "bag 3", "bag first"]);
  expect(list()).toMatchObject({ items: ["new"], refreshing: false, hasMore: true });
});

test("a late response to an earlier search is not added to the current list", async () => {
  const { list, after, answer } = showList();
  await after(() => list()?.search("watch"));
  await answer(1, ["a watch"]);
  await answer(0, ["a bag"]);
  expect(list()?.items).toEqual(["a watch"]);
});

test("a failure sets hasFailed, not isEmpty", async () => {
  const { list, after, answer, fail } = showList();
  expect(list()).toMatchObject({ isLoading: true, isEmpty: false, hasFailed: false });
  await fail(0);
  expect(list()).toMatchObject({ isLoading: false, isEmpty: false, hasFailed: true });
  await after(() => list()?.reload());
  await answer(1, []);
  expect(list()).toMatchObject({ isLoading: false, isEmpty: true, hasFailed: false });
});

test("a failed further page keeps the items and can be retried", async () => {
  const { list, loadMore, answer, fail } = showList();
  await answer(0, ["a"], "2");
  const { items } = list() ?? {};
  await loadMore();
  await fail(1);
  expect(list()?.hasFailed).toBe(false);
  expect(list()?.items).toBe(items);
  await loadMore();
  await answer(2, ["b"]);
  expect(list()?.items).toEqual(["a", "b"]);
});
