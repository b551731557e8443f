import { useMutation, useQueryClient } from "@tanstack/react-query";
import { callGateway } from "@/api/gateway/client";
import { sendOrFind } from "@/api/outcome";
import { UserCouponDto_Status } from "@/api/protocol/records/coupon";
import type { UserDownloadUserCouponsRequest } from "@/api/protocol/user";
import { listNewestCoupons } from "@/features/coupons/redeemCode";
import { queryKeys } from "@/state/serverLists/queryKeys";

function onDownloadUserCoupons(request: UserDownloadUserCouponsRequest) {
  return sendOrFind(
    () => callGateway("userDownloadUserCoupons", request),
    async () => {
      const { couponIds } = request;
      const userCoupons = (await listNewestCoupons(UserCouponDto_Status.ACTIVE)).filter(({ couponId }) =>
        couponIds.includes(couponId),
      );
      return couponIds.every((id) => userCoupons.some(({ couponId }) => couponId === id)) ? { userCoupons } : undefined;
    },
  );
}

/** For lists that update themselves with the response. */
export function useDownloadCouponMutationWithoutRefetch() {
  return useMutation({ mutationFn: onDownloadUserCoupons });
}

/** Downloads offered coupons, and reloads the user's coupon lists. */
export function useDownloadCouponMutation() {
  const cache = useQueryClient();
  return useMutation({
    mutationFn: onDownloadUserCoupons,
    onSuccess: () => {
      void cache.invalidateQueries({ queryKey: queryKeys.coupons.userCoupons() });
    },
  });
}
