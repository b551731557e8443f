import { expect, test } from "vitest";
import { DESCRIPTION_TEMPLATE, isUnchangedTemplate, toAmount } from "@/features/selling/fields/typing";

test.each([
  ["1,2345", 12_345],
  ["12a3", 123],
  ["", 0],
  ["999,999,999,999", 999_999_999_999],
  ["1000000000000", undefined],
])("%j is the amount %s", (text, amount) => {
  expect(toAmount(text)).toBe(amount);
});

test.each([
  [DESCRIPTION_TEMPLATE.replace(/\n/g, "\r\n  "), true],
  [`${DESCRIPTION_TEMPLATE}없음`, false],
])("%j is the unchanged template: %s", (text, isUnchanged) => {
  expect(isUnchangedTemplate(text)).toBe(isUnchanged);
});
