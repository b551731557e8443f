import { type UserCouponDto, UserCouponDto_Status } from "@/api/protocol/records/coupon";
import type { UserListUserCouponsRequest, UserListUserCouponsResult } from "@/api/protocol/user";
import { refreshCouponLists } from "@/features/coupons/couponQueries";
import { explainFailedDownload } from "@/features/coupons/explainFailedDownload";
import { useDownloadCouponMutationWithoutRefetch } from "@/features/coupons/useDownloadCouponMutation";
import { queryClient } from "@/state/serverLists/queryClient";
import { queryKeys } from "@/state/serverLists/queryKeys";
import { mapPages } from "@/state/serverLists/usePagedList";
import { handleOpenToastMessage } from "@/ui/overlay/toast/toast";
import { createSendLock } from "@/ui/timing/sendOnce";

const sendLocked = createSendLock();

/** Returns a function that downloads an offered coupon of the list. */
export function useDownloadCoupon(params: UserListUserCouponsRequest) {
  const { mutateAsync: download } = useDownloadCouponMutationWithoutRefetch();
  const showsOffersOnly = params.statusIn.every((status) => status === UserCouponDto_Status.PENDING);

  async function downloadNow(couponId: string) {
    try {
      const [downloaded] = (await download({ couponIds: [couponId] })).userCoupons;
      // A reload would remove the coupon from this list while the user is looking at it.
      if (showsOffersOnly && downloaded) replaceInList(params, downloaded);
      else refreshCouponLists();
      handleOpenToastMessage("쿠폰을 받았습니다.");
    } catch (error) {
      explainFailedDownload(error, couponId);
      refreshCouponLists();
    }
  }
  return ({ couponId }: UserCouponDto) => sendLocked(couponId, () => downloadNow(couponId));
}

function replaceInList(params: UserListUserCouponsRequest, downloaded: UserCouponDto) {
  const replaced = (page: UserListUserCouponsResult) => ({
    ...page,
    userCoupon: page.userCoupon.map((coupon) => (coupon.couponId === downloaded.couponId ? downloaded : coupon)),
  });
  queryClient.setQueryData(queryKeys.coupons.userCoupon(params), mapPages(replaced));
}
