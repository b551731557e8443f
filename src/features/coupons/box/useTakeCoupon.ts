import { type UserCouponDto, UserCouponDto_Status } from "@/api/protocol/records/coupon";
import type { UserListUserCouponsRequest, UserListUserCouponsResult } from "@/api/protocol/user";
import { refreshCouponLists } from "@/features/coupons/couponQueries";
import { explainFailedDownload } from "@/features/coupons/explainFailedDownload";
import { useDownloadCouponMutationWithoutRefetch } from "@/features/coupons/useDownloadCouponMutation";
import { queryClient } from "@/state/serverLists/queryClient";
import { queryKeys } from "@/state/serverLists/queryKeys";
import { everyPage } from "@/state/serverLists/usePagedList";
import { handleOpenToastMessage } from "@/ui/popup/toast";

/** Takes an offered coupon of the shown list into use. */
export function useTakeCoupon(params: UserListUserCouponsRequest) {
  const { mutateAsync: download } = useDownloadCouponMutationWithoutRefetch();
  const showsOffersOnly = params.statusIn.every((status) => status === UserCouponDto_Status.PENDING);

  return async ({ couponId }: UserCouponDto) => {
    try {
      const [taken] = (await download({ couponIds: [couponId] })).userCoupons;
      // Fetched anew, that list would lose the coupon under the person's finger.
      if (showsOffersOnly && taken) replaceIn(params, taken);
      else refreshCouponLists();
      handleOpenToastMessage("쿠폰을 받았습니다.");
    } catch (error) {
      explainFailedDownload(error, couponId);
      refreshCouponLists();
    }
  };
}

function replaceIn(params: UserListUserCouponsRequest, taken: UserCouponDto) {
  const replaced = (page: UserListUserCouponsResult) => ({
    ...page,
    userCoupon: page.userCoupon.map((coupon) => (coupon.couponId === taken.couponId ? taken : coupon)),
  });
  queryClient.setQueryData(queryKeys.coupons.userCoupon(params), everyPage(replaced));
}
