import { useQuery } from "@tanstack/react-query";
import type { UserCouponDto } from "@/api/protocol/records/coupon";
import type { SellingListAvailableCouponsRequest } from "@/api/protocol/selling";
import { sortBestFirst } from "@/features/coupons/sortBestFirst";
import { onGetSellingListAvailableCouponsRequest } from "@/features/product/productRequests";
import { queryKeys } from "@/state/serverLists/queryKeys";

const none: UserCouponDto[] = [];

/** The coupons for an item, best discount first. */
export function useProductItemAvailableCouponQuery(params: SellingListAvailableCouponsRequest): UserCouponDto[] {
  const { data } = useQuery({
    queryKey: queryKeys.coupons.productAvaliableCoupon(params),
    queryFn: () => onGetSellingListAvailableCouponsRequest(params),
    select: sortBestFirst,
    enabled: params.itemId !== "",
    // The page's title replaces its loading state, and would otherwise request the coupons again.
    refetchOnMount: false,
    gcTime: 0,
  });
  return data ?? none;
}
