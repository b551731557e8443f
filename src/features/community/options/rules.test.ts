// @vitest-environment jsdom
import { expect, test } from "vitest";
import { isDeletable } from "@/features/community/options/rules";

const createdAt = new Date(2024, 0, 28, 12).getTime();

test.each([
  ["DEFAULT", new Date(2024, 0, 28, 12), false, true],
  ["BUYER_ITEM_REVIEW", new Date(2024, 1, 4, 12), false, false],
  ["BUYER_ITEM_REVIEW", new Date(2024, 1, 4, 12, 1), false, true],
  ["BUYER_ITEM_REVIEW", new Date(2024, 0, 28, 12, 5), true, false],
  ["BUYER_ITEM_REVIEW", new Date(2024, 0, 28, 12, 6), true, true],
] as const)("a %s post on %s (development: %s) can be deleted: %s", (type, now, isDevelopment, expected) => {
  expect(isDeletable({ type, createdAt }, now.getTime(), isDevelopment)).toBe(expected);
});
