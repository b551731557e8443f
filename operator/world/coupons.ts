import { MONTH } from "./durations";
import { newId } from "./ids";
import type { World } from "./world";

/** A coupon in one person's hands. */
export interface UserCoupon {
  id: string;
  userId: string;
  /** What it is a copy of. */
  couponId: string;
  name: string;
  description: string;
  /** What becomes cheaper. */
  discounts: "ITEM" | "BUYER_COMMISSION" | "INSPECTION" | "SELLER_COMMISSION";
  method: "WON" | "PERCENTAGE";
  value: number;
  /** The most that a percentage takes off. */
  highestDiscount?: number;
  /** PENDING: offered, not taken yet. */
  status: "PENDING" | "ACTIVE" | "USED" | "EXPIRED";
  /** The person has opened the coupon box since it came. */
  isSeen?: boolean;
  fromAt: number;
  toAt: number;
}

/** What all copies of a coupon have in common. */
export type Offer = Omit<UserCoupon, "id" | "userId" | "status" | "fromAt" | "toAt">;

/** Puts a copy into somebody's hands, for a month. */
export function giveCoupon({ coupons }: World, userId: string, offer: Offer, now = Date.now()): UserCoupon {
  return coupons.add({ ...offer, id: newId("UC"), userId, status: "ACTIVE", fromAt: now, toAt: now + MONTH });
}

export function discountOf({ method, value, highestDiscount }: UserCoupon, amount: number): number {
  const wanted = method === "WON" ? value : Math.floor((amount * value) / 100);
  return Math.min(amount, wanted, highestDiscount ?? wanted);
}
