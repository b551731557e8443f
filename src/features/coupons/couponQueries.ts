import { type UseQueryOptions, useMutation, useQuery } from "@tanstack/react-query";
import { callGateway, onGetApiDataSingle } from "@/api/gateway/client";
import { trackErrorBase } from "@/api/graphql/errorReports";
import { UserCouponDto_Status } from "@/api/protocol/records/coupon";
import {
  type UserCouponIsNewResult,
  type UserListUserCouponsRequest,
  UserListUserCouponsRequest_OrderType,
} from "@/api/protocol/user";
import { redeemCode } from "@/features/coupons/redeemCode";
import { type CursorPageParam, getNextCursorPageParam } from "@/state/serverLists/cursor";
import { queryClient } from "@/state/serverLists/queryClient";
import { queryKeys } from "@/state/serverLists/queryKeys";
import { usePagedList } from "@/state/serverLists/usePagedList";

/** The initial list of the coupon box. My page shows the number of its coupons. */
export const ALL_COUPONS: UserListUserCouponsRequest = {
  orderType: UserListUserCouponsRequest_OrderType.PRIORITY,
  statusIn: [UserCouponDto_Status.ACTIVE, UserCouponDto_Status.PENDING],
};

function onGetUserCoupons(request: UserListUserCouponsRequest) {
  return callGateway("userListUserCoupons", request);
}

export function useUserCouponQuery(params: UserListUserCouponsRequest, options?: { enabled: boolean }) {
  const list = usePagedList({
    queryKey: queryKeys.coupons.userCoupon(params),
    fetchPage: (cursor?: CursorPageParam) => onGetUserCoupons({ ...params, ...cursor }),
    nextCursor: getNextCursorPageParam,
    itemsOf: (page) => page.userCoupon,
    ...options,
  });
  return { ...list, totalCount: list.pages[0]?.totalCount };
}

/** True if the user has received a coupon since the last visit of the coupon box. */
export function useUserCouponIsNewQuery(options?: Partial<UseQueryOptions<UserCouponIsNewResult>>) {
  return useQuery({
    queryKey: queryKeys.coupons.userCouponIsNew(),
    queryFn: () => callGateway("userCouponIsNew", {}),
    ...options,
  });
}

export const refreshCouponLists = () =>
  void queryClient.invalidateQueries({ queryKey: queryKeys.coupons.userCoupons() });
export const refreshCouponIsNew = () =>
  void queryClient.invalidateQueries({ queryKey: queryKeys.coupons.userCouponIsNew() });

function useCouponChange<Request = void>(change: (request: Request) => Promise<unknown>, onSuccess: () => void) {
  return useMutation({
    mutationFn: change,
    onSuccess,
    onError: (error) => trackErrorBase({ error, message: "coupon code download error" }),
  });
}

export function useUserReadUserCouponMutation() {
  return useCouponChange(() => onGetApiDataSingle({ userReadUserCoupon: {} }), refreshCouponIsNew);
}

export const useRedeemCodeMutation = () => useCouponChange(redeemCode, refreshCouponLists);
