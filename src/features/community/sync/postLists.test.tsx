// @vitest-environment jsdom
import { QueryClient, QueryClientProvider } from "@tanstack/react-query";
import { act, type PropsWithChildren, useSyncExternalStore } from "react";
import { expect, test } from "vitest";
import type { MomentPost } from "@/api/graphql/documents/posts";
import { announcePostRemoved, momentUpdateItemInfoVar } from "@/features/community/sync/postUpdates";
import { countScreensAboveLatestList } from "@/features/community/sync/useLatestMomentListHooks";
import { useUpdateMomentHooksV2 } from "@/features/community/sync/useUpdateMomentHooksV2";
import { eventually } from "@/platform/eventually.fixture";
import { renderHook } from "@/platform/renderHook.fixture";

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

/**
 * Leaves out `reactionCount`, because an update is merged into the post and may hold only some
 * fields.
 */
const like = (targetId: string) =>
  momentUpdateItemInfoVar({ targetId, action: "FOLLOW", actionParam: { isReactioned: true } });

/** A list whose requests the test answers itself. `expectItems` expects a star after the id of a liked post. */
function showList() {
  const client = new QueryClient();
  // Kept in the order of sending, so a test can answer a later request before an earlier one.
  const requests: ((page: { posts: MomentPost[]; next?: string }) => void)[] = [];
  let filter = "all";
  let rerender = () => {};
  const subscribe = (listener: () => void) => {
    rerender = listener;
    return () => {};
  };
  const results = renderHook(
    () =>
      useUpdateMomentHooksV2<string>({
        queryKey: [useSyncExternalStore(subscribe, () => filter)],
        // The promise stays pending until `answer` resolves it, which leaves time for updates or a
        // change of filter during a load.
        fetchPage: () => new Promise((resolve) => requests.push(resolve)),
      }),
    ({ children }: PropsWithChildren) => <QueryClientProvider client={client}>{children}</QueryClientProvider>,
  );
  const getShownIds = () => results.at(-1)?.items.map(({ id, isReactioned }) => (isReactioned ? `${id}*` : id));

  return {
    list: () => results.at(-1),
    // The async `act` flushes waiting React updates before the ids are read.
    expectItems: (ids: string[]) => eventually(async () => expect(await act(async () => getShownIds())).toEqual(ids)),
    waitForRequests: (count: number) => eventually(() => expect(requests).toHaveLength(count)),
    // An index without a request is skipped silently, so a request that was not sent shows only in
    // a later expectation.
    answer: (index: number, ids: string[], next?: string) =>
      act(async () => requests[index]?.({ posts: ids.map(post), next })),
    filterBy(next: string) {
      // Has to be set before the listener runs, because `useSyncExternalStore` then reads it again
      // to build the new query key.
      filter = next;
      act(rerender);
    },
  };
}

test("likes and deletions during the load of a page remain in the list until it is reloaded", async () => {
  const { list, expectItems, waitForRequests, answer } = showList();
  await answer(0, ["a", "b", "c"], "more");
  await expectItems(["a", "b", "c"]);

  act(() => list()?.loadMore());
  await waitForRequests(2);
  // Both changes come after the second request but before its answer. They are newer than the
  // `requestedAt` of both pages, so they apply to page one and would also apply to page two.
  act(() => {
    like("a");
    announcePostRemoved("b");
  });
  await answer(1, ["c", "d"]);
  await expectItems(["a*", "c", "d"]);

  // The third request starts after both changes, so they no longer apply to its page. The list
  // shows what this answer holds: "a" without a star, and "b" again.
  act(() => void list()?.reload());
  await waitForRequests(3);
  await answer(2, ["a", "b"]);
  await expectItems(["a", "b"]);
});

test("a late page of the previous filter is ignored", async () => {
  const { list, expectItems, waitForRequests, answer, filterBy } = showList();
  await answer(0, ["a"], "more");
  await expectItems(["a"]);
  act(() => list()?.loadMore());
  await waitForRequests(2);

  // Request 1 belongs to the old key and request 2 to the new one. The old page arrives last and
  // with a cursor, so mixing it in would add "late" and turn `hasMore` true.
  filterBy("bags");
  await answer(2, ["bag"]);
  await answer(1, ["late"], "more");

  await expectItems(["bag"]);
  expect(list()?.hasMore).toBe(false);
});

// In the third row the latest list is `ScreenSeller` at index 2, so 4 - 1 - 2 = 1. The last row
// has no list: the index -1 is raised to 0, which gives 3 - 1 - 0 = 2 and keeps the first screen.
test.each([
  [["ScreenMoment", "ScreenMomentDetail", "ScreenMomentDetail"], 2],
  [["ScreenMoment"], 0],
  [["ScreenMoment", "ScreenMomentDetail", "ScreenSeller", "ScreenMomentDetail"], 1],
  [["NavigatorTabMain", "ScreenProductDetail", "ScreenMomentDetail"], 2],
])("in the stack %j, %i screens are above the latest list", (names, count) => {
  expect(countScreensAboveLatestList(names)).toBe(count);
});
