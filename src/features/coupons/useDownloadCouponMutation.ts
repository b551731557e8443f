import { useMutation, useQueryClient } from "@tanstack/react-query";
import { askGateway } from "@/api/gateway/client";
import type { UserDownloadUserCouponsRequest } from "@/api/protocol/user";
import { queryKeys } from "@/state/serverLists/queryKeys";

function onDownloadUserCoupons(request: UserDownloadUserCouponsRequest) {
  return askGateway("userDownloadUserCoupons", request);
}

/** For lists that put the answer in their own place. */
export function useDownloadCouponMutationWithoutRefetch() {
  return useMutation({ mutationFn: onDownloadUserCoupons });
}

/** Takes offered coupons into use; the person's own lists are fetched anew. */
export function useDownloadCouponMutation() {
  const cache = useQueryClient();
  return useMutation({
    mutationFn: onDownloadUserCoupons,
    onSuccess: () => {
      void cache.invalidateQueries({ queryKey: queryKeys.coupons.userCoupons() });
    },
  });
}
