// @vitest-environment jsdom
import { QueryClient, QueryClientProvider } from "@tanstack/react-query";
import { act, useState } from "react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { showHook } from "@/platform/showHook.fixture";
import { type CursorPageParam, getNextCursorPageParam } from "@/state/serverLists/cursor";
import { usePagedList } from "@/state/serverLists/usePagedList";

interface Page extends Partial<CursorPageParam> {
  rows: string[];
}

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

/** A list whose server answers each request when the test says so. */
function showList() {
  const requests: { asked: string; resolve: (page: Page) => void; reject: (error: Error) => void }[] = [];
  const client = new QueryClient();
  const shown = showHook(
    () => {
      const [word, search] = useState("bag");
      const list = usePagedList({
        queryKey: [word],
        fetchPage: (cursor?: CursorPageParam) =>
          new Promise<Page>((resolve, reject) => {
            requests.push({ asked: `${word} ${cursor?.nextToken.value ?? "first"}`, resolve, reject });
          }),
        nextCursor: getNextCursorPageParam,
        itemsOf: (page) => page.rows,
        idOf: (row) => row,
        retry: false,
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
    asked: () => requests.map(({ asked }) => asked),
    loadMore: () => after(() => list()?.loadMore()),
    answer: (index: number, rows: string[], next = "") =>
      after(() => requests[index]?.resolve({ rows, nextToken: { value: next } })),
    fail: (index: number) => after(() => requests[index]?.reject(new Error("refused"))),
  };
}

test("pages are asked for one at a time up to the last, and an item that comes again is listed once", async () => {
  const { list, asked, loadMore, answer } = showList();
  await answer(0, ["a", "b"], "2");
  await loadMore();
  await loadMore();
  expect(list()?.isLoadingMore).toBe(true);
  await answer(1, ["b", "c"]);
  await loadMore();

  expect(asked()).toEqual(["bag first", "bag 2"]);
  expect(list()).toMatchObject({ items: ["a", "b", "c"], hasMore: false });
});

test("a pull asks for the first page alone, and drops the page that was under way", async () => {
  const { list, asked, after, loadMore, answer } = showList();
  await answer(0, ["a"], "2");
  await loadMore();
  await answer(1, ["b"], "3");
  await loadMore();
  await after(() => list()?.onRefresh());
  expect(list()?.refreshing).toBe(true);
  await answer(3, ["new"], "2");
  await answer(2, ["late"]);

  expect(asked()).toEqual(["bag first", "bag 2", "bag 3", "bag first"]);
  expect(list()).toMatchObject({ items: ["new"], refreshing: false, hasMore: true });
});

test("a late answer for a former request does not land in the present list", async () => {
  const { list, after, answer } = showList();
  await after(() => list()?.search("watch"));
  await answer(1, ["a watch"]);
  await answer(0, ["a bag"]);
  expect(list()?.items).toEqual(["a watch"]);
});

test("a failure is no empty list", async () => {
  const { list, after, answer, fail } = showList();
  expect(list()).toMatchObject({ isLoading: true, isEmpty: false, hasFailed: false });
  await fail(0);
  expect(list()).toMatchObject({ isLoading: false, isEmpty: false, hasFailed: true });
  await after(() => list()?.reload());
  await answer(1, []);
  expect(list()).toMatchObject({ isLoading: false, isEmpty: true, hasFailed: false });
});

test("a further page that fails leaves the items, and can be asked for again", async () => {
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
