import { FOR_EVERYBODY } from "../couponOffers";
import type { UserCoupon } from "../coupons";
import { DAY } from "../durations";
import { serialId } from "../ids";
import { BUYER_ID, SELLER_ID } from "./people";

type Kind = Pick<UserCoupon, "name" | "description" | "discounts" | "method" | "value" | "maxDiscount">;

const KINDS: Kind[] = [
  {
    name: "회원 감사 5만원 할인",
    description: "모든 상품에 사용할 수 있어요",
    discounts: "ITEM",
    method: "WON",
    value: 50_000,
  },
  {
    name: "정품 검수비 무료",
    description: "검수 거래에 사용할 수 있어요",
    discounts: "INSPECTION",
    method: "PERCENTAGE",
    value: 100,
  },
  FOR_EVERYBODY,
  {
    name: "판매 수수료 30% 할인",
    description: "판매가 끝나면 자동으로 적용돼요",
    discounts: "SELLER_COMMISSION",
    method: "PERCENTAGE",
    value: 30,
  },
];

const USER_COUPONS: [userId: string, kind: number, status: UserCoupon["status"]][] = [
  [BUYER_ID, 0, "ACTIVE"],
  [BUYER_ID, 1, "ACTIVE"],
  [BUYER_ID, 2, "PENDING"],
  [BUYER_ID, 0, "USED"],
  [BUYER_ID, 2, "EXPIRED"],
  [SELLER_ID, 3, "ACTIVE"],
  [SELLER_ID, 0, "PENDING"],
];

export function seedCoupons(now: number): UserCoupon[] {
  return USER_COUPONS.flatMap(([userId, kind, status], index) => {
    const coupon = KINDS[kind];
    if (!coupon) return [];
    const toAt = now + (status === "EXPIRED" ? -2 : 12 + index) * DAY;
    return {
      id: serialId("UC", index + 1),
      couponId: serialId("CP", kind + 1),
      userId,
      ...coupon,
      status,
      fromAt: now - 20 * DAY,
      toAt,
    };
  });
}
