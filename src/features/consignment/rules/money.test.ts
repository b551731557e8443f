import { expect, test } from "vitest";
import { getInspectionFee, moneyFormat } from "./money";

test.each([
  [500_000, 30_000, 40_000],
  [1_000_000, 40_000, 50_000],
  [2_000_000, 50_000, 60_000],
  [5_000_000, 60_000, 70_000],
  [10_000_000, 70_000, 100_000],
  [20_000_000, 100_000, 200_000],
])("at %i won, the inspection fee rises from %i to %i", (price, below, from) => {
  expect([getInspectionFee(price - 1), getInspectionFee(price)]).toEqual([below, from]);
});

test("an invalid price has no fee, and estimates are rounded down to 100 won", () => {
  expect(getInspectionFee(Number.NaN)).toBe(0);
  expect([1_234_567, 99].map(moneyFormat)).toEqual(["1,234,500", "0"]);
});
