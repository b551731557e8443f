import { beforeEach, expect, test, vi } from "vitest";
import { ItemDto } from "@/api/protocol/records/item";
import { SearchItemParams, SearchItemResult } from "@/api/protocol/records/itemSearch";
import { ItemPages } from "@/features/home/itemGroups/ItemPages";
import { searchItems } from "@/state/slices/searchItemList";

vi.mock("@/state/slices/searchItemList", () => ({ searchItems: vi.fn() }));

/** The requests in their order, each waiting for its answer. */
const asked: { params?: SearchItemParams; answer: (page?: SearchItemResult) => void; fail: () => void }[] = [];

beforeEach(() => {
  asked.length = 0;
  vi.mocked(searchItems).mockImplementation(
    ({ params }) => new Promise((answer, fail) => asked.push({ params, answer, fail })),
  );
});

const bags = SearchItemParams.create({ categoryIds: ["BAG"], orderDesc: false });

function page(ids: string, token?: string, params?: SearchItemParams) {
  const items = [...ids].map((id) => ItemDto.create({ id, followCount: 1 }));
  return SearchItemResult.create({ items, params, nextToken: token === undefined ? undefined : { value: token } });
}

const idsOf = (pages: ItemPages) =>
  pages
    .getShown()
    .items.map(({ id }) => id)
    .join("");

test("pages follow one another until a token is missing or empty, one request at a time", async () => {
  const pages = new ItemPages(page("ab", "1", bags));
  const first = pages.loadMore();
  await pages.loadMore();
  expect(asked).toHaveLength(1);
  expect(asked[0]?.params).toMatchObject({ categoryIds: ["BAG"], orderDesc: false, nextToken: { value: "1" } });

  // The answer does not say how the search was understood: it goes on as it was.
  asked[0]?.answer(page("c", "2"));
  await first;
  const second = pages.loadMore();
  expect(asked[1]?.params).toMatchObject({ categoryIds: ["BAG"], orderDesc: false, nextToken: { value: "2" } });

  asked[1]?.answer(page("d", ""));
  await second;
  await pages.loadMore();
  expect(asked).toHaveLength(2);
  expect(idsOf(pages)).toBe("abcd");
  expect(pages.getShown()).toMatchObject({ dataState: "END_REACHED", hasMore: false });
});

test("an answer to what is no longer shown is dropped, and the token belongs to what is", async () => {
  const pages = new ItemPages(page("ab", "old", bags));
  const late = pages.loadMore();
  const superseded = pages.search({ ...bags, conditions: [0] });
  expect(idsOf(pages)).toBe("");
  const filtered = pages.search({ ...bags, conditions: [1] });

  asked[2]?.answer(page("x", "new", { ...bags, conditions: [1] }));
  await filtered;
  asked[1]?.answer(page("y", "wrong"));
  asked[0]?.answer(page("c", "wrong"));
  await Promise.all([late, superseded]);
  expect(idsOf(pages)).toBe("x");

  void pages.loadMore();
  expect(asked[3]?.params).toMatchObject({ conditions: [1], nextToken: { value: "new" } });

  pages.showPage(page("ef", "fresh", bags));
  void pages.loadMore();
  expect(idsOf(pages)).toBe("ef");
  expect(asked[4]?.params).toMatchObject({ conditions: [], nextToken: { value: "fresh" } });
});

test("after a failure the items stay and the same page can be asked for again", async () => {
  const pages = new ItemPages(page("a", "1"));
  const failing = pages.loadMore();
  asked[0]?.fail();
  await failing;
  expect(idsOf(pages)).toBe("a");
  expect(pages.getShown()).toMatchObject({ dataState: "END_REACHED", hasFailed: true, hasMore: true });

  const again = pages.loadMore();
  expect(asked[1]?.params?.nextToken).toEqual({ value: "1" });
  asked[1]?.answer(page("b"));
  await again;
  expect(idsOf(pages)).toBe("ab");
  expect(pages.getShown()).toMatchObject({ hasFailed: false, hasMore: false });
});

test("a search that is repeated keeps its items until it has answered, and after a failure", async () => {
  const pages = new ItemPages();
  const first = pages.search(bags);
  asked[0]?.answer(page("ab", "1"));
  await first;

  const failing = pages.search({ ...bags });
  expect(idsOf(pages)).toBe("ab");
  asked[1]?.fail();
  await failing;
  expect(idsOf(pages)).toBe("ab");
  expect(pages.getShown().hasMore).toBe(true);

  const again = pages.search({ ...bags });
  asked[2]?.answer(page("xa"));
  await again;
  expect(idsOf(pages)).toBe("xa");

  pages.showPage(page("ef"));
  void pages.search(bags);
  expect(idsOf(pages)).toBe("");
});

test("the same page for somebody else keeps what was loaded behind it; another page does not", async () => {
  const pages = new ItemPages(page("ab", "1", bags));
  const more = pages.loadMore();
  asked[0]?.answer(page("c", "2"));
  await more;

  const own = page("ab", "1", bags);
  for (const item of own.items) item.isFollowed = true;
  expect(pages.renewPage(own)).toBe(false);
  expect(pages.getShown().items.map(({ id, isFollowed }) => [id, isFollowed])).toEqual([
    ["a", true],
    ["b", true],
    ["c", false],
  ]);
  void pages.loadMore();
  expect(asked[1]?.params?.nextToken).toEqual({ value: "2" });

  expect(pages.renewPage(page("xa", "new", bags))).toBe(true);
  expect(idsOf(pages)).toBe("xa");
});

test("a confirmed follow counts once for every copy of the item, and the server's count is taken as it is", () => {
  const pages = new ItemPages(page("aba"));
  const shown = () => pages.getShown().items.map(({ isFollowed, followCount }) => [isFollowed, followCount]);
  const followed = [true, 2];
  const untouched = [false, 1];
  pages.countFollow({ itemId: "a", isFollowed: true });
  expect(shown()).toEqual([followed, untouched, followed]);
  pages.countFollow({ itemId: "a", isFollowed: false });
  expect(shown()).toEqual([untouched, untouched, untouched]);
  pages.countFollow({ itemId: "b", isFollowed: true, followCount: 31 });
  expect(shown()).toEqual([untouched, [true, 31], untouched]);
});
