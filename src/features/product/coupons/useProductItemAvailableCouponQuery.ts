import { useQuery } from "@tanstack/react-query";
import type { UserCouponDto } from "@/api/protocol/records/coupon";
import type { SellingListAvailableCouponsRequest } from "@/api/protocol/selling";
import { bestFirst } from "@/features/coupons/bestFirst";
import { onGetSellingListAvailableCouponsRequest } from "@/features/product/productRequests";
import { queryKeys } from "@/state/serverLists/queryKeys";

const none: UserCouponDto[] = [];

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
