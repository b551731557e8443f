import { useQuery, useReactiveVar } from "@apollo/client/react";
import { USER_GET_PAYABLE_POINT_AMOUNT_FOR_PAY } from "@/api/graphql/documents/myPage";
import { useOnRefresh } from "@/features/myPage/shopping/useOnRefresh";
import { needUpdateMyPageCountVar } from "@/state/messages/notifications";

/** The points that the user can spend. Keeps the last known value while loading. */
export function usePayablePoints(refreshing: boolean) {
  const { data, previousData, loading, refetch } = useQuery(USER_GET_PAYABLE_POINT_AMOUNT_FOR_PAY, {
    fetchPolicy: "cache-and-network",
  });
  const shouldRefetch = useReactiveVar(needUpdateMyPageCountVar);
  useOnRefresh(refreshing || shouldRefetch, refetch);
  return { points: (data ?? previousData)?.userGetPayablePointAmount.payableAmount, isLoading: loading };
}
