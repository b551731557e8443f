import { useQuery } from "@tanstack/react-query";
import type { UserCouponDto } from "@/api/protocol/records/coupon";
import type { SellingListAvailableCouponsRequest, SellingListAvailableCouponsResult } from "@/api/protocol/selling";
import { onGetSellingListAvailableCouponsRequest } from "@/features/product/productRequests";
import { queryKeys } from "@/state/serverLists/queryKeys";

const none: UserCouponDto[] = [];

const discountOf = ({ discountMaxPriceAmount }: UserCouponDto) => discountMaxPriceAmount?.amount ?? 0;

function bestFirst({ userCoupons }: SellingListAvailableCouponsResult): UserCouponDto[] {
  return [...userCoupons].sort((one, other) => discountOf(other) - discountOf(one));
}

/** The coupons for an item, the one that saves most before the others. */
export function useProductItemAvailableCouponQuery(params: SellingListAvailableCouponsRequest): UserCouponDto[] {
  const { data } = useQuery({
    queryKey: queryKeys.coupons.productAvaliableCoupon(params),
    queryFn: () => onGetSellingListAvailableCouponsRequest(params),
    select: bestFirst,
    enabled: params.itemId !== "",
  });
  return data ?? none;
}
