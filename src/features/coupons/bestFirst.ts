import type { UserCouponDto } from "@/api/protocol/records/coupon";

const savingOf = ({ discountMaxPriceAmount }: UserCouponDto) => discountMaxPriceAmount?.amount ?? 0;

/** The coupons of an answer, the one that saves most before the others. */
export function bestFirst({ userCoupons }: { userCoupons: readonly UserCouponDto[] }): UserCouponDto[] {
  return [...userCoupons].sort((one, other) => savingOf(other) - savingOf(one));
}
