/*
 * Converts a user's coupon to its protocol record, in a general form and in a form for one item.
 * `couponRecordFor` starts from `couponRecord` and then replaces the maximum discount with the
 * amount that `calculatePrice` finds for the item and terms, so the override has to come after the
 * spread.
 */
import type { PartOf } from "@/api/gateway/codec";
import {
  UserCouponDto_DiscountType as Discount,
  UserCouponDto_DiscountMethodType as Method,
  UserCouponDto_Status as Status,
  UserCouponDto_TargetType as Target,
  type UserCouponDto,
} from "@/api/protocol/records/coupon";
import type { UserCoupon } from "../../world/coupons";
import type { Item } from "../../world/items";
import { calculatePrice, type Terms } from "../../world/purchases";

const DISCOUNTS: Record<UserCoupon["discounts"], Discount> = {
  ITEM: Discount.AMOUNT,
  BUYER_COMMISSION: Discount.BUYER_COMMISSION,
  INSPECTION: Discount.INSPECTION_COMMISSION,
  SELLER_COMMISSION: Discount.SELLER_COMMISSION,
};

export function couponRecord(coupon: UserCoupon): PartOf<UserCouponDto> {
  const { id, couponId, name, description, method, value, maxDiscount } = coupon;
  // A WON coupon without its own maximum is capped by its value: 5000 off gives a maximum of 5000.
  // For another method the field is left out. `??` keeps an explicit maximum of 0.
  const max = maxDiscount ?? (method === "WON" ? value : undefined);
  return {
    couponId,
    userCouponId: id ? { value: id } : undefined,
    name,
    description,
    deepLink: coupon.discounts === "ITEM" ? "vesk://search" : undefined,
    discountType: DISCOUNTS[coupon.discounts],
    discountMethodType: Method[method],
    discountValue: value,
    discountMaxPriceAmount: max === undefined ? undefined : { amount: max },
    targetType: Target.ALL_ITEMS,
    status: Status[coupon.status],
    fromAt: { value: coupon.fromAt },
    toAt: { value: coupon.toAt },
  };
}

/** The same with what the coupon saves on this item, because the app applies the coupon with the largest amount. */
export const couponRecordFor = (coupon: UserCoupon, item: Item, terms: Terms): PartOf<UserCouponDto> => ({
  ...couponRecord(coupon),
  discountMaxPriceAmount: { amount: calculatePrice(item, terms, coupon).discount },
});
