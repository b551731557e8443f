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
  min: number,
  max: number,
  rest?: Partial<CardPromotion>,
) {
  const limits = { minimumPaymentAmount: min, maximumPaymentAmount: max };
  return {
    cardName: "신한",
    discountCode,
    discountAmount,
    ...limits,
    balance: 1,
    dueDateAt: 0,
    isAdditionalDiscount: false,
    ...rest,
  };
}

const small = promotion("small", 3_000, 10_000, 100_000);
const large = promotion("large", 5_000, 50_000, 500_000);
const equal = promotion("equal", 5_000, 50_000, 500_000);
const unbounded = promotion("unbounded", 9_000, 0, 500_000);
const additional = promotion("additional", 9_000, 10_000, 500_000, { isAdditionalDiscount: true });
const otherCard = promotion("otherCard", 9_000, 10_000, 500_000, { cardName: "국민" });

test.each([
  // promotions, amount, then the promotion: shown, sent with one card, sent with a part
  [[large, small], 20_000, "small", "small", "small"],
  [[large, small], 50_000, "large", "large", "large"],
  [[large, small], 500_000, "large", "large", "large"],
  [[large, small], 500_001, undefined, undefined, "large"],
  [[large, small], 9_999, undefined, undefined, undefined],
  [[large, equal], 60_000, "large", "equal", "equal"],
  [[unbounded, small], 60_000, "small", "small", "unbounded"],
  [[additional, small], 60_000, "small", "additional", "additional"],
])("chooses a promotion, case %#", (cardPromotions, amount, announced, single, split) => {
  const all = [...cardPromotions, otherCard];
  expect(announcedPromotion(cardPromotions, amount, false)?.discountCode).toBe(announced);
  expect(checkPromotionDiscountCode(all, "신한", amount)?.discountCode).toBe(single);
  expect(splitPromotion(all, "신한", amount)?.discountCode).toBe(split);
});

test("shows an additional discount for a consigned item", () => {
  expect(announcedPromotion([small, additional], 60_000, true)).toBe(additional);
});

test("lists each card once, with its largest discount", () => {
  expect(largestOfEachCard([small, large, otherCard])).toEqual([otherCard, large]);
});
