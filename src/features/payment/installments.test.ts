import { expect, test } from "vitest";
import { brandPayInstallments, kbInstallments, splitInstallments } from "@/features/payment/installments";

const card = (free: number[]) => ({
  cardType: "국민",
  installmentMinimumAmount: 50_000,
  interestFreeInstallmentFreeMonths: free,
});
const settings = {
  kbCardPromotion: { freeInstallments: [1, 2, 24] },
  promotionCardList: [{ cardType: "국민", addInstallments: [18, 24] }],
};
const UP_TO_12 = [0, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12];
const UP_TO_18 = [...UP_TO_12, 13, 14, 15, 16, 17, 18];

test.each([
  ["a card", brandPayInstallments(card([2, 3])), UP_TO_12, ["2개월(무이자)", "3개월(무이자)"]],
  ["a card with 18 free months", brandPayInstallments(card([1, 18])), UP_TO_18, ["18개월(무이자)"]],
  ["an account", brandPayInstallments({ installmentMinimumAmount: 0 }), [], []],
  ["a part", splitInstallments(card([1, 18]), settings), [...UP_TO_18, 24], ["일시불(무이자)", "18개월(무이자)"]],
  ["a part without settings", splitInstallments(card([]), {}), UP_TO_12, []],
  ["KB Pay", kbInstallments(50_000, settings), [...UP_TO_12, 18, 24], ["2개월(무이자)", "24개월(무이자)"]],
])("offers the months of %s", (_case, options, months, free) => {
  expect(options.map(({ value }) => value)).toEqual(months);
  expect(options.map(({ label }) => label).filter((label) => label.includes("무이자"))).toEqual(free);
});
