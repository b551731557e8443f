import { expect, test } from "vitest";
import { nameLineOf, reviewArgsOf } from "@/features/reviews/form/reviewedItem";

const item = { id: "IT1", name: "빈티지 플랩백", category: { id: "bags" }, designers: [{ id: "own" }] };

test.each([
  ["its product", { name: "클래식", designers: [{ id: "chanel" }] }, { designerId: "chanel", lineupName: "클래식" }],
  ["itself, without a product", null, { designerId: "own", lineupName: "빈티지 플랩백" }],
])("a reviewed item is worn under the name of %s", (_, product, worn) => {
  expect(reviewArgsOf({ ...item, product }).itemModels).toEqual([{ categoryId: "bags", designersAndLineups: [worn] }]);
});

test.each([
  [22, `a ${"b".repeat(22)}`],
  [23, `a ${"b".repeat(21)}...`],
])("a name line is cut only beyond 24 characters", (length, line) => {
  expect(nameLineOf({ id: "IT1", name: "a", subName: "b".repeat(length) })).toBe(line);
});
