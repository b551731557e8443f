// @vitest-environment jsdom
import { expect, test } from "vitest";
import {
  announcedPromotion,
  checkPromotionDiscountCode,
  largestOfEachCard,
  splitPromotion,
} from "@/features/payment/brandPay/promotions";
import type { CardPromotion } from "@/state/buying/brandPay";

function promotion(
  discountCode: string,
  discountAmount: number,
  least: number,
  most: number,
  rest?: Partial<CardPromotion>,
) {
  const bounds = { minimumPaymentAmount: least, maximumPaymentAmount: most };
  return {
    cardName: "신한",
    discountCode,
    discountAmount,
    ...bounds,
    balance: 1,
    dueDateAt: 0,
    isAdditionalDiscount: false,
    ...rest,
  };
}

const small = promotion("small", 3_000, 10_000, 100_000);
const large = promotion("large", 5_000, 50_000, 500_000);
const twin = promotion("twin", 5_000, 50_000, 500_000);
const unbounded = promotion("unbounded", 9_000, 0, 500_000);
const additional = promotion("additional", 9_000, 10_000, 500_000, { isAdditionalDiscount: true });
const others = promotion("others", 9_000, 10_000, 500_000, { cardName: "국민" });

test.each([
  // promotions, amount: announced, sent with one card, sent with a part
  [[large, small], 20_000, "small", "small", "small"],
  [[large, small], 50_000, "large", "large", "large"],
  [[large, small], 500_000, "large", "large", "large"],
  [[large, small], 500_001, undefined, undefined, "large"],
  [[large, small], 9_999, undefined, undefined, undefined],
  [[large, twin], 60_000, "large", "twin", "twin"],
  [[unbounded, small], 60_000, "small", "small", "unbounded"],
  [[additional, small], 60_000, "small", "additional", "additional"],
])("the three choices of a promotion, case %#", (own, amount, announced, single, split) => {
  const all = [...own, others];
  expect(announcedPromotion(own, amount, false)?.discountCode).toBe(announced);
  expect(checkPromotionDiscountCode(all, "신한", amount)?.discountCode).toBe(single);
  expect(splitPromotion(all, "신한", amount)?.discountCode).toBe(split);
});

test("an additional discount is announced for a consigned item", () => {
  expect(announcedPromotion([small, additional], 60_000, true)).toBe(additional);
});

test("the banner has each card once, with its largest discount", () => {
  expect(largestOfEachCard([small, large, others])).toEqual([others, large]);
});
