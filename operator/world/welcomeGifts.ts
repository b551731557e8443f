import { giveCoupon, type Offer } from "./coupons";
import { earnedEntry } from "./points";
import type { World } from "./world";

const description = "가입을 환영합니다";

const FOR_JOINING: Offer = {
  couponId: "CPWELCOME001",
  name: "신규 가입 1만원 할인",
  description,
  discounts: "ITEM",
  method: "WON",
  value: 10_000,
};

const FOR_MARKETING: Offer = {
  couponId: "CPWELCOME002",
  name: "구매 수수료 100% 할인",
  description,
  discounts: "BUYER_COMMISSION",
  method: "PERCENTAGE",
  value: 100,
};

export const WELCOME_POINTS = 10_000;

/** Gives every new user points and a coupon, and another coupon to those who agreed to marketing. */
export function giveWelcomeGifts(world: World, userId: string) {
  const { marketing, personalInfoUse, points } = world.accounts.getOrThrow(userId);
  points.unshift(earnedEntry("회원가입", description, WELCOME_POINTS));
  const gifts =
    marketing.notification.isGiven && personalInfoUse?.isGiven ? [FOR_JOINING, FOR_MARKETING] : [FOR_JOINING];
  for (const gift of gifts) giveCoupon(world, userId, gift);
}
