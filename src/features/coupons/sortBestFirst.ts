import type { UserCouponDto } from "@/api/protocol/records/coupon";

const savingOf = ({ discountMaxPriceAmount }: UserCouponDto) => discountMaxPriceAmount?.amount ?? 0;

/** Sorts the coupons of a response by their discount, the largest first. */
export function sortBestFirst({ userCoupons }: { userCoupons: readonly UserCouponDto[] }): UserCouponDto[] {
  return [...userCoupons].sort((one, other) => savingOf(other) - savingOf(one));
}
