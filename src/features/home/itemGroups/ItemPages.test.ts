// @vitest-environment jsdom
import { beforeEach, expect, onTestFinished, test, vi } from "vitest";
import { ItemDto } from "@/api/protocol/records/item";
import { SearchItemParams, SearchItemResult } from "@/api/protocol/records/itemSearch";
import { ItemPages } from "@/features/home/itemGroups/ItemPages";
import { eventually } from "@/platform/eventually.fixture";
import { mockGateway } from "@/state/slices/gateway.fixture";
import { searchItems } from "@/state/slices/searchItemList";
import { userVar } from "@/state/user/session";

vi.mock("@/state/slices/searchItemList", async (importOriginal) => ({
  ...(await importOriginal<object>()),
  searchItems: vi.fn(),
}));

/** The requests in order. Each test answers them itself. */
const requests: { params?: SearchItemParams; answer: (page: SearchItemResult) => void; fail: () => void }[] = [];

beforeEach(() => {
  requests.length = 0;
  vi.mocked(searchItems).mockImplementation(
    ({ params }) => new Promise((answer, fail) => requests.push({ params, answer, fail })),
  );
});

const bags = SearchItemParams.create({ categoryIds: ["BAG"], orderDesc: false });

function page(ids: string, token?: string, params?: SearchItemParams) {
  const items = [...ids].map((id) => ItemDto.create({ id, followCount: 1 }));
  return SearchItemResult.create({ items, params, nextToken: token === undefined ? undefined : { value: token } });
}

const idsOf = (pages: ItemPages) =>
  pages
    .getState()
    .items.map(({ id }) => id)
    .join("");

test("pages follow one another until a token is missing or empty, one request at a time", async () => {
  const pages = new ItemPages(page("ab", "1", bags));
  const first = pages.loadMore();
  await pages.loadMore();
  expect(requests).toHaveLength(1);
  expect(requests[0]?.params).toMatchObject({ categoryIds: ["BAG"], orderDesc: false, nextToken: { value: "1" } });

  // This answer has no `params`, so the next page uses those of the last request.
  requests[0]?.answer(page("c", "2"));
  await first;
  const second = pages.loadMore();
  expect(requests[1]?.params).toMatchObject({ categoryIds: ["BAG"], orderDesc: false, nextToken: { value: "2" } });

  requests[1]?.answer(page("d", ""));
  await second;
  await pages.loadMore();
  expect(requests).toHaveLength(2);
  expect(idsOf(pages)).toBe("abcd");
  expect(pages.getState()).toMatchObject({ dataState: "END_REACHED", hasMore: false });
});

test("late answers to replaced searches are ignored, and the next page uses the token of the current search", async () => {
  const pages = new ItemPages(page("ab", "old", bags));
  const late = pages.loadMore();
  const superseded = pages.search({ ...bags, conditions: [0] });
  expect(idsOf(pages)).toBe("");
  const filtered = pages.search({ ...bags, conditions: [1] });

  requests[2]?.answer(page("x", "new", { ...bags, conditions: [1] }));
  await filtered;
  requests[1]?.answer(page("y", "wrong"));
  requests[0]?.answer(page("c", "wrong"));
  await Promise.all([late, superseded]);
  expect(idsOf(pages)).toBe("x");

  void pages.loadMore();
  expect(requests[3]?.params).toMatchObject({ conditions: [1], nextToken: { value: "new" } });

  pages.showPage(page("ef", "fresh", bags));
  void pages.loadMore();
  expect(idsOf(pages)).toBe("ef");
  expect(requests[4]?.params).toMatchObject({ conditions: [], nextToken: { value: "fresh" } });
});

test("after a failure, the items stay and the same page can be loaded again", async () => {
  const pages = new ItemPages(page("a", "1"));
  const failing = pages.loadMore();
  requests[0]?.fail();
  await failing;
  expect(idsOf(pages)).toBe("a");
  expect(pages.getState()).toMatchObject({ dataState: "END_REACHED", hasFailed: true, hasMore: true });

  const again = pages.loadMore();
  expect(requests[1]?.params?.nextToken).toEqual({ value: "1" });
  requests[1]?.answer(page("b"));
  await again;
  expect(idsOf(pages)).toBe("ab");
  expect(pages.getState()).toMatchObject({ hasFailed: false, hasMore: false });
});

test("a repeated search keeps its items until the answer arrives, and after a failure", async () => {
  const pages = new ItemPages();
  const first = pages.search(bags);
  requests[0]?.answer(page("ab", "1"));
  await first;

  const failing = pages.search({ ...bags });
  expect(idsOf(pages)).toBe("ab");
  requests[1]?.fail();
  await failing;
  expect(idsOf(pages)).toBe("ab");
  expect(pages.getState().hasMore).toBe(true);

  const again = pages.search({ ...bags });
  requests[2]?.answer(page("xa"));
  await again;
  expect(idsOf(pages)).toBe("xa");

  pages.showPage(page("ef"));
  void pages.search(bags);
  expect(idsOf(pages)).toBe("");
});

test("an update of the first page keeps the further pages only if its items are the same", async () => {
  const pages = new ItemPages(page("ab", "1", bags));
  const more = pages.loadMore();
  requests[0]?.answer(page("c", "2"));
  await more;

  const own = page("ab", "1", bags);
  for (const item of own.items) item.isFollowed = true;
  expect(pages.updateFirstPage(own)).toBe(false);
  expect(pages.getState().items.map(({ id, isFollowed }) => [id, isFollowed])).toEqual([
    ["a", true],
    ["b", true],
    ["c", false],
  ]);
  void pages.loadMore();
  expect(requests[1]?.params?.nextToken).toEqual({ value: "2" });

  expect(pages.updateFirstPage(page("xa", "new", bags))).toBe(true);
  expect(idsOf(pages)).toBe("xa");
});

test("after a sign-in, the further pages show the likes too", async () => {
  const pages = new ItemPages(page("ab", "1", bags));
  const more = pages.loadMore();
  requests[0]?.answer(page("c", "2"));
  await more;

  userVar({ id: "7" });
  onTestFinished(() => void userVar(null));
  mockGateway({ discoverySearchItems: () => ({ result: { items: [{ id: "c", isFollowed: true }] } }) });
  pages.updateFirstPage(page("ab", "1", bags));
  await eventually(() => expect(pages.getState().items.at(-1)).toMatchObject({ id: "c", isFollowed: true }));
});

test("a follow updates every copy of the item, and a count from the server replaces the old one", () => {
  const pages = new ItemPages(page("aba"));
  const shown = () => pages.getState().items.map(({ isFollowed, followCount }) => [isFollowed, followCount]);
  const followed = [true, 2];
  const untouched = [false, 1];
  pages.applyFollow({ itemId: "a", isFollowed: true });
  expect(shown()).toEqual([followed, untouched, followed]);
  pages.applyFollow({ itemId: "a", isFollowed: false });
  expect(shown()).toEqual([untouched, untouched, untouched]);
  pages.applyFollow({ itemId: "b", isFollowed: true, followCount: 31 });
  expect(shown()).toEqual([untouched, [true, 31], untouched]);
});
