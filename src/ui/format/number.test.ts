import { expect, test } from "vitest";
import { convertNumberToKorean, softTransCommaNumber } from "./enteredNumber";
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
  [-12_345_678, "-1,234만"],
  ["1500000", "150만"],
])("a price of %s is written as %s", (amount, text) => {
  expect(convertPriceNumberToKorean(amount)).toBe(text);
});

test.each([
  [undefined, ""],
  [0, ""],
  [999, "999"],
  [12_345, "1만 2,345"],
  ["1000000", "100만"],
  [100_005_000, "1억 5,000"],
  [1_234_567_890_123, "1조 2,345억 6,789만 123"],
])("%s is written with units as %s", (value, text) => {
  expect(convertNumberToKorean(value)).toBe(text);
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
])("a count of %s is shortened to %s", (count, text) => {
  expect(transCompressionNumber(count)).toBe(text);
});

test.each([
  [100, "100"],
  [9_999, "9,999"],
  [1_234_567, "1,234,567"],
  [-123, "-123"],
  [-1_234, "-1,234"],
  ["1000000", "1,000,000"],
])("%s with commas is %s", (value, text) => {
  expect(transCommaNumber(value)).toBe(text);
  expect(softTransCommaNumber(value)).toBe(text);
});

test("softTransCommaNumber returns undefined for an empty field", () => {
  expect(softTransCommaNumber("")).toBeUndefined();
});

test("enableNumbePlugin adds toKRWon to numbers", () => {
  enableNumbePlugin();
  expect((15_000).toKRWon).toBe("15,000원");
});
