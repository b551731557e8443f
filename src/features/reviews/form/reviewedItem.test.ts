import { expect, test } from "vitest";
import { nameLineOf, reviewArgsOf } from "@/features/reviews/form/reviewedItem";

const item = { id: "IT1", name: "빈티지 플랩백", category: { id: "bags" }, designers: [{ id: "own" }] };

test.each([
  ["the product's", { name: "클래식", designers: [{ id: "chanel" }] }, { designerId: "chanel", lineupName: "클래식" }],
  ["its own, if it has no product", null, { designerId: "own", lineupName: "빈티지 플랩백" }],
])("the name of a reviewed item in the post is %s", (_, product, worn) => {
  expect(reviewArgsOf({ ...item, product }).itemModels).toEqual([{ categoryId: "bags", designersAndLineups: [worn] }]);
});

test.each([
  [22, `a ${"b".repeat(22)}`],
  [23, `a ${"b".repeat(21)}...`],
])("a name longer than 24 characters is truncated (%i)", (length, line) => {
  expect(nameLineOf({ id: "IT1", name: "a", subName: "b".repeat(length) })).toBe(line);
});
