import type { UserCoupon } from "./coupons";
import { DAY } from "./durations";
import { newId } from "./ids";
import type { World } from "./world";

const MONTH = 30 * DAY;

type Gift = Pick<UserCoupon, "couponId" | "name" | "discounts" | "method" | "value">;

const FOR_JOINING: Gift = {
  couponId: "CPWELCOME001",
  name: "신규 가입 1만원 할인",
  discounts: "ITEM",
  method: "WON",
  value: 10_000,
};

const FOR_MARKETING: Gift = {
  couponId: "CPWELCOME002",
  name: "구매 수수료 100% 할인",
  discounts: "BUYER_COMMISSION",
  method: "PERCENTAGE",
  value: 100,
};

/** What the sign-up promises: one coupon to everybody, another to those who agreed to all. */
export function giveWelcomeCoupons(world: World, userId: string) {
  const { marketing, personalInfoUse } = world.accounts.need(userId);
  const gifts =
    marketing.notification.isGiven && personalInfoUse?.isGiven ? [FOR_JOINING, FOR_MARKETING] : [FOR_JOINING];
  const fromAt = Date.now();
  for (const gift of gifts) {
    const description = "가입을 환영합니다";
    world.coupons.add({
      ...gift,
      id: newId("UC"),
      userId,
      description,
      status: "ACTIVE",
      fromAt,
      toAt: fromAt + MONTH,
    });
  }
}
