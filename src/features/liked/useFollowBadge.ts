import { useLazyQuery } from "@apollo/client/react";
import { useCallback } from "react";
import { USER_LIST_FOLLOW_ITEMS_COUNT } from "@/api/graphql/documents/item";
import { followCountVariables } from "@/features/items/follow/followCount";
import { VeskStorage, VeskStorageIds } from "@/session/storage";
import { handleNotiVarChangeIsUnreadFollow } from "@/state/messages/notifications";
import { myFollowCountVar } from "@/state/search/follow";

const key = VeskStorageIds.MyLikeFollow;

/** Gives the check for liked items that the liked page has not shown yet. */
export function useFollowBadge() {
  const [fetchCount] = useLazyQuery(USER_LIST_FOLLOW_ITEMS_COUNT, {
    fetchPolicy: "cache-and-network",
    errorPolicy: "all",
  });

  const getIsNewFollow = useCallback(async () => {
    const seen = VeskStorage.getNumber(key);
    const known = myFollowCountVar();
    if (seen === undefined || known === null || known <= seen) return;
    const { data } = await fetchCount({ variables: followCountVariables });
    const count = data?.userListFollowItems?.count;
    if (count === undefined) return;
    myFollowCountVar(count);
    VeskStorage.set(key, count);
    handleNotiVarChangeIsUnreadFollow(true);
  }, [fetchCount]);

  return { getIsNewFollow };
}
