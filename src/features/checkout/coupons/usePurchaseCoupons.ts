import { useQuery } from "@tanstack/react-query";
import { useEffect, useState } from "react";
import { askGateway } from "@/api/gateway/client";
import graphqlClient from "@/api/graphql/client";
import { BUYER_UPSERT_PURCHASE_COUPON } from "@/api/graphql/documents/checkout";
import { EnumResolverName } from "@/api/graphql/resolverNames";
import type { UserCouponDto } from "@/api/protocol/records/coupon";
import { changeOfTerms } from "@/features/checkout/changeTerms";
import { bestFirst } from "@/features/coupons/bestFirst";
import { answerOf } from "@/features/payment/purchase/requests";
import { handlePointInputValue, type Purchase, purchaseInfoVar } from "@/state/buying/checkout";
import { queryKeys } from "@/state/serverLists/queryKeys";
import { sayFailed } from "@/ui/popup/toast";
import { useStableCallback } from "@/ui/timing/useStableCallback";

export const idOf = (coupon?: UserCouponDto) => coupon?.userCouponId?.value;

function useBuyingListAvailableCouponsQuery({ purchaseId }: { purchaseId: string }, options?: { enabled: boolean }) {
  return useQuery({
    queryKey: queryKeys.coupons.buyingListAvailableCoupon({ purchaseId }),
    queryFn: () => askGateway("buyingListAvailableCoupons", { purchaseId }).then(bestFirst),
    enabled: purchaseId !== "",
    ...options,
  });
}

const applyCoupon = changeOfTerms(
  async (buyerUpsertPurchaseUserCoupon: { purchaseId: string; userCouponId?: string }) => {
    const request = graphqlClient.mutate({
      mutation: BUYER_UPSERT_PURCHASE_COUPON,
      variables: { buyerUpsertPurchaseUserCoupon },
    });
    const data = await answerOf(EnumResolverName.buyerUpsertPurchaseCoupon, request).catch((error) => {
      const held = purchaseInfoVar().purchase.userCouponId ?? undefined;
      if (held !== buyerUpsertPurchaseUserCoupon.userCouponId) sayFailed();
      throw error;
    });
    handlePointInputValue(0);
    return data.buyerUpsertPurchaseUserCoupon;
  },
);

/** The coupons that fit the purchase. With each new way of trading, the best of them is applied unasked. */
export function usePurchaseCoupons({ id: purchaseId, transactionType, userCouponId }: Purchase) {
  const {
    data: coupons = [],
    isPending,
    isError,
    refetch,
  } = useBuyingListAvailableCouponsQuery({ purchaseId }, { enabled: false });

  const [retries, setRetries] = useState(0);
  const [applying, setApplying] = useState(0);

  const apply = useStableCallback(async (coupon?: UserCouponDto) => {
    setApplying((count) => count + 1);
    await applyCoupon({ purchaseId, userCouponId: idOf(coupon) });
    setApplying((count) => count - 1);
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: another try also applies the best coupon
  useEffect(() => {
    if (!transactionType) return;
    let isCurrent = true;
    void refetch().then(({ isSuccess, data }) => {
      if (isCurrent && isSuccess) void apply(data[0]);
    });
    return () => {
      isCurrent = false;
    };
  }, [purchaseId, transactionType, refetch, apply, retries]);

  return {
    coupons,
    isLoading: isPending && Boolean(transactionType),
    /** The purchase still holds the former choice. */
    isApplying: applying > 0,
    hasFailed: isError && coupons.length === 0,
    retry: () => setRetries(retries + 1),
    applied: coupons.find((coupon) => userCouponId && idOf(coupon) === userCouponId),
    choose: apply,
  };
}
