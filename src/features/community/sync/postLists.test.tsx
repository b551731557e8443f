// @vitest-environment jsdom
import { QueryClient, QueryClientProvider } from "@tanstack/react-query";
import { act, type PropsWithChildren, useSyncExternalStore } from "react";
import { expect, test } from "vitest";
import type { MomentPost } from "@/api/graphql/documents/posts";
import { announcePostGone, momentUpdateItemInfoVar } from "@/features/community/sync/postUpdates";
import { screensAboveLatestList } from "@/features/community/sync/useLatestMomentListHooks";
import { useUpdateMomentHooksV2 } from "@/features/community/sync/useUpdateMomentHooksV2";
import { eventually } from "@/platform/eventually.fixture";
import { showHook } from "@/platform/showHook.fixture";

const post = (id: string): MomentPost => ({
  id,
  idx: 1,
  type: "DEFAULT",
  content: "",
  images: [],
  imageCount: 0,
  uploader: null,
  createdAt: 0,
  viewCount: 0,
  commentCount: 0,
  reactionCount: 0,
  isReactioned: false,
  representComment: null,
});

const like = (targetId: string) =>
  momentUpdateItemInfoVar({ targetId, action: "FOLLOW", actionParam: { isReactioned: true } });

/** A list whose pages the test answers by hand. A liked post shows with a star. */
function showList() {
  const client = new QueryClient();
  const asked: ((page: { posts: MomentPost[]; next?: string }) => void)[] = [];
  let filter = "all";
  let redraw = () => {};
  const subscribe = (listener: () => void) => {
    redraw = listener;
    return () => {};
  };
  const results = showHook(
    () =>
      useUpdateMomentHooksV2<string>({
        queryKey: [useSyncExternalStore(subscribe, () => filter)],
        fetchPage: () => new Promise((resolve) => asked.push(resolve)),
      }),
    ({ children }: PropsWithChildren) => <QueryClientProvider client={client}>{children}</QueryClientProvider>,
  );
  const shown = () => results.at(-1)?.items.map(({ id, isReactioned }) => (isReactioned ? `${id}*` : id));

  return {
    list: () => results.at(-1),
    shows: (ids: string[]) => eventually(async () => expect(await act(async () => shown())).toEqual(ids)),
    asked: (count: number) => eventually(() => expect(asked).toHaveLength(count)),
    answer: (request: number, ids: string[], next?: string) =>
      act(async () => asked[request]?.({ posts: ids.map(post), next })),
    filterBy(next: string) {
      filter = next;
      act(redraw);
    },
  };
}

test("likes and deletions made while a page loads are still there when it has come, until the list is reloaded", async () => {
  const { list, shows, asked, answer } = showList();
  await answer(0, ["a", "b", "c"], "more");
  await shows(["a", "b", "c"]);

  act(() => list()?.loadMore());
  await asked(2);
  act(() => {
    like("a");
    announcePostGone("b");
  });
  await answer(1, ["c", "d"]);
  await shows(["a*", "c", "d"]);

  act(() => void list()?.reload());
  await asked(3);
  await answer(2, ["a", "b"]);
  await shows(["a", "b"]);
});

test("a page that was asked under the former filter is dropped", async () => {
  const { list, shows, asked, answer, filterBy } = showList();
  await answer(0, ["a"], "more");
  await shows(["a"]);
  act(() => list()?.loadMore());
  await asked(2);

  filterBy("bags");
  await answer(2, ["bag"]);
  await answer(1, ["late"], "more");

  await shows(["bag"]);
  expect(list()?.hasMore).toBe(false);
});

test.each([
  [["ScreenMoment", "ScreenMomentDetail", "ScreenMomentDetail"], 2],
  [["ScreenMoment"], 0],
  [["ScreenMoment", "ScreenMomentDetail", "ScreenSeller", "ScreenMomentDetail"], 1],
  [["NavigatorTabMain", "ScreenProductDetail", "ScreenMomentDetail"], 2],
])("from %j the latest list lies %i back", (names, count) => {
  expect(screensAboveLatestList(names)).toBe(count);
});
