import { useLazyQuery } from "@apollo/client/react";
import { useCallback } from "react";
import { USER_LIST_FOLLOW_ITEMS_COUNT } from "@/api/graphql/documents/item";
import { followCountVariables } from "@/features/items/follow/followCount";
import { VeskStorage, VeskStorageIds } from "@/session/storage";
import { handleNotiVarChangeIsUnreadFollow } from "@/state/messages/notifications";
import { myFollowCountVar } from "@/state/search/follow";

const key = VeskStorageIds.MyLikeFollow;

/** Returns a function that shows the badge if there are liked items that the liked page has not shown yet. */
export function useFollowBadge() {
  const [fetchCount] = useLazyQuery(USER_LIST_FOLLOW_ITEMS_COUNT, {
    fetchPolicy: "cache-and-network",
    errorPolicy: "all",
  });

  const getIsNewFollow = useCallback(async () => {
    const seenCount = VeskStorage.getNumber(key);
    const currentCount = myFollowCountVar();
    if (seenCount === undefined || currentCount === null || currentCount <= seenCount) return;
    const { data } = await fetchCount({ variables: followCountVariables });
    const count = data?.userListFollowItems?.count;
    if (count === undefined) return;
    myFollowCountVar(count);
    VeskStorage.set(key, count);
    handleNotiVarChangeIsUnreadFollow(true);
  }, [fetchCount]);

  return { getIsNewFollow };
}
