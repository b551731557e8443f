import { expect, test } from "vitest";
import { nextFromAt } from "@/features/home/popupStore/campaignPages";

/** Returns items from newest to oldest, one second apart. */
function page(from: number, to: number) {
  return Array.from({ length: to - from }, (_, index) => {
    const number = from + index;
    return { id: String(number), createdAt: 1_000_000 - number * 1000 };
  });
}

test.each([
  ["there are no items", [[]], undefined],
  ["the first page is short", [page(0, 12)], undefined],
  ["the first page is full", [page(0, 30)], 970_999],
  ["a later page is short", [page(0, 30), page(30, 35)], 965_999],
  ["a later page is empty", [page(0, 30), []], undefined],
  ["a later page has no new items", [page(0, 30), page(20, 30)], undefined],
])("the start of the next page when %s", (_when, pages, fromAt) => {
  expect(nextFromAt(pages)).toBe(fromAt);
});
