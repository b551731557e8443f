// @vitest-environment jsdom
import { expect, test } from "vitest";
import { chipTitles } from "./chipTitles";
import { type CurationSnapshot, defaultSnapshot } from "./filterCuration";
import { campaignFilter } from "./useFilter";

// Each row gives bounds in units of 10,000 won, the won amounts expected in the request and the
// chip's text. A lower bound of 0 is dropped from the request, yet the chip still shows it beside
// an upper one.
test.each<[Partial<CurationSnapshot>, low: number | null, high: number | null, title: string]>([
  [{ priceHigh: 50 }, null, 500_000, "50만원 이하"],
  [{ priceLow: 0, priceHigh: 50 }, null, 500_000, "0만원~50만원"],
  [{ priceLow: 1500 }, 15_000_000, null, "1,500만원 이상"],
  [{ priceLow: 30, priceHigh: 30 }, 300_000, 300_000, "30만원"],
  [{ priceLow: 0, priceHigh: 0 }, null, null, ""],
])("prices %o", (prices, minimumPriceAmount, maximumPriceAmount, title) => {
  const snapshot = { ...defaultSnapshot, ...prices };
  // Request and chip are built by separate functions, so both are checked against the same
  // snapshot.
  expect(campaignFilter(snapshot, false).priceAmount).toEqual({ minimumPriceAmount, maximumPriceAmount });
  expect(chipTitles(snapshot, false).price).toBe(title);
});

// The basic order turns into a different request for new arrivals, but leaves the chip's title
// empty either way.
test.each([
  ["베스크 추천순", false, "ACCURACY", true, ""],
  ["베스크 추천순", true, "CREATED_AT", true, ""],
  ["최신순", false, "CREATED_AT", true, "최신순"],
  ["낮은 가격순", true, "PRICE_AMOUNT", false, "낮은 가격순"],
] as const)("order %s, new arrivals: %s", (order, isNewIn, sort, isDesc, title) => {
  const snapshot = { ...defaultSnapshot, sort: order };
  expect(campaignFilter(snapshot, isNewIn)).toMatchObject({ sort, isDesc });
  expect(chipTitles(snapshot, isNewIn).sort).toBe(title);
});
