import { MONTH } from "./durations";
import { newId } from "./ids";
import type { World } from "./world";

/** A coupon that belongs to one user. */
export interface UserCoupon {
  id: string;
  userId: string;
  /** The same for all users who have this coupon. */
  couponId: string;
  name: string;
  description: string;
  /** The part of the price that becomes cheaper. */
  discounts: "ITEM" | "BUYER_COMMISSION" | "INSPECTION" | "SELLER_COMMISSION";
  method: "WON" | "PERCENTAGE";
  value: number;
  /** The limit of a percentage discount. */
  maxDiscount?: number;
  /** PENDING: offered, but not downloaded yet. */
  status: "PENDING" | "ACTIVE" | "USED" | "EXPIRED";
  /** The user has opened the coupon list since receiving it. */
  isSeen?: boolean;
  fromAt: number;
  toAt: number;
}

/** What is the same for all users who have the coupon. */
export type Offer = Omit<UserCoupon, "id" | "userId" | "status" | "fromAt" | "toAt">;

/** Gives the user a coupon that is valid for a month. */
export function giveCoupon({ coupons }: World, userId: string, offer: Offer, now = Date.now()): UserCoupon {
  return coupons.add({ ...offer, id: newId("UC"), userId, status: "ACTIVE", fromAt: now, toAt: now + MONTH });
}

export function discountOf({ method, value, maxDiscount }: UserCoupon, amount: number): number {
  const wanted = method === "WON" ? value : Math.floor((amount * value) / 100);
  return Math.min(amount, wanted, maxDiscount ?? wanted);
}
