import { useReactiveVar } from "@apollo/client/react";
import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useEffect } from "react";
import { loadUntilDone, onRecovery } from "@/api/recovery";
import { ALL_COUPONS, useUserCouponIsNewQuery, useUserCouponQuery } from "@/features/coupons/couponQueries";
import { fetchFollowCount } from "@/features/items/follow/followCount";
import { countText, couponCountText } from "@/features/myPage/shopping/countTexts";
import { useOnRefresh } from "@/features/myPage/shopping/useOnRefresh";
import { usePayablePoints } from "@/features/myPage/shopping/usePayablePoints";
import { needUpdateMyPageCountVar } from "@/state/messages/notifications";
import { myFollowCountVar } from "@/state/search/follow";
import { queryClient } from "@/state/serverLists/queryClient";
import { queryKeys } from "@/state/serverLists/queryKeys";
import { onSetMyBuyingSellingCount } from "@/state/slices/tradeHistories";
import { selectMyBuyingSellingCount, useAppDispatch, useAppSelector } from "@/state/store";
import { rememberUser } from "@/state/user/session";

async function loadLikeCount() {
  const isSameUser = rememberUser();
  const count = await fetchFollowCount();
  if (count === undefined) throw new Error("The number of liked items is unknown");
  if (isSameUser()) myFollowCountVar(count);
}

/** The user's numbers of purchases, sales, likes and coupons, formatted as text. */
export function useCounters(refreshing: boolean) {
  const dispatch = useAppDispatch();
  const trades = useAppSelector(selectMyBuyingSellingCount());
  const likes = useReactiveVar(myFollowCountVar);
  const { points, isLoading } = usePayablePoints(refreshing);
  const shouldRefetch = useReactiveVar(needUpdateMyPageCountVar);
  const coupons = useUserCouponQuery(ALL_COUPONS);
  const newCoupon = useUserCouponIsNewQuery();

  const loadTrades = useCallback(() => void dispatch(onSetMyBuyingSellingCount()), [dispatch]);
  useFocusEffect(loadTrades);
  const { buyingCountBuyingItems: bought, sellingCountSellingItems: sold } = trades.data;
  const haveTradesFailed = trades.status === "Rejected" || (trades.status === "Fulfilled" && !(bought && sold));
  useEffect(() => (haveTradesFailed ? onRecovery(loadTrades) : undefined), [haveTradesFailed, loadTrades]);
  useEffect(() => (likes === null ? loadUntilDone(loadLikeCount) : undefined), [likes]);

  useOnRefresh(refreshing || shouldRefetch, async () => {
    loadUntilDone(loadLikeCount);
    await dispatch(onSetMyBuyingSellingCount());
    needUpdateMyPageCountVar(false);
    await queryClient.invalidateQueries({ queryKey: queryKeys.coupons.userCoupons() });
  });

  const tradeText = (count?: { totalCount: string }) =>
    countText(trades.status === "Pending" || !count ? null : Number(count.totalCount));

  return {
    purchases: tradeText(bought),
    sales: tradeText(sold),
    // Wait for the points, so that both numbers appear together.
    likes: countText(isLoading || points === undefined ? null : likes),
    coupons: couponCountText(coupons.totalCount ?? null),
    hasNewCoupon: newCoupon.data?.isNew ?? false,
  };
}
