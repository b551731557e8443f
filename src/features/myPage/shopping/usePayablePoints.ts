import { useQuery, useReactiveVar } from "@apollo/client/react";
import { USER_GET_PAYABLE_POINT_AMOUNT_FOR_PAY } from "@/api/graphql/documents/myPage";
import { useOnRefresh } from "@/features/myPage/shopping/useOnRefresh";
import { needUpdateMyPageCountVar } from "@/state/messages/notifications";

/** The points that the person can spend, as the server last told them. */
export function usePayablePoints(refreshing: boolean) {
  const { data, previousData, loading, refetch } = useQuery(USER_GET_PAYABLE_POINT_AMOUNT_FOR_PAY, {
    fetchPolicy: "cache-and-network",
  });
  const areStale = useReactiveVar(needUpdateMyPageCountVar);
  useOnRefresh(refreshing || areStale, refetch);
  return { points: (data ?? previousData)?.userGetPayablePointAmount.payableAmount, isLoading: loading };
}
