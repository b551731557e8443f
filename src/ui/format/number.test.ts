import { expect, test } from "vitest";
import { convertPriceNumberToKorean, enableNumbePlugin, transCommaNumber, transCompressionNumber } from "./number";

test.each([
  [undefined, "0"],
  [0, "0"],
  [9_999, "9,999"],
  [10_000, "10,000"],
  [999_999, "999,999"],
  [1_000_000, "100만"],
  [1_005_000, "100만"],
  [19_999_999, "1,999만"],
  [99_999_999, "9,999만"],
  [100_000_000, "1억"],
  [100_050_000, "1억 5만"],
  [123_456_789_012, "1,234억 5,678만"],
  [1_000_000_000_000, "1조"],
  [-1_234_567, "-123만"],
])("a price of %s reads %s", (amount, text) => {
  expect(convertPriceNumberToKorean(amount)).toBe(text);
});

test.each([
  [0, "0"],
  [999, "999"],
  [1_000, "1.0K"],
  [1_999, "1.9K"],
  [12_345, "12.3K"],
  [999_999, "999.9K"],
  [1_000_000, "1.0M"],
  [1_290_000, "1.2M"],
])("a count of %s is cut to %s", (count, text) => {
  expect(transCompressionNumber(count)).toBe(text);
});

test.each([
  [100, "100"],
  [9_999, "9,999"],
  [1_234_567, "1,234,567"],
  [-123, "-123"],
  [-1_234, "-1,234"],
  ["1000000", "1,000,000"],
])("%s has its commas: %s", (value, text) => {
  expect(transCommaNumber(value)).toBe(text);
});

test("numbers write themselves in won", () => {
  enableNumbePlugin();
  expect((15_000).toKRWon).toBe("15,000원");
});
