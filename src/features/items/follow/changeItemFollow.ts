import graphqlClient from "@/api/graphql/client";
import { USER_FOLLOW_ITEM, USER_UNFOLLOW_ITEM } from "@/api/graphql/documents/item";
import { fetchFollowCount } from "@/features/items/follow/followCount";
import { VeskStorage, VeskStorageIds } from "@/session/storage";
import { handleNotiVarChangeIsUnreadFollow } from "@/state/messages/notifications";
import { type FollowUpdate, myFollowCountVar, needUdpateFollowIdVar } from "@/state/search/follow";
import { followRecentlyViewItem } from "@/state/slices/recentlyViewed";
import { followSearchMyLikeRecommendItemList, followSearchRecommendItemList } from "@/state/slices/recommendItemLists";
import { followSearchItemList, setCurrentFollowItemIds } from "@/state/slices/searchItemList";
import { store } from "@/state/store";
import { rememberUser } from "@/state/user/session";
import { showFailureToast } from "@/ui/overlay/popup/showFailure";
import { createWishes } from "@/ui/timing/createWishes";

export const itemWishes = createWishes();

const sendFollow = (itemId: string, isFollowed: boolean) =>
  isFollowed
    ? graphqlClient.mutate({
        mutation: USER_FOLLOW_ITEM,
        variables: { followItem: { itemId } },
        fetchPolicy: "no-cache",
      })
    : graphqlClient.mutate({
        mutation: USER_UNFOLLOW_ITEM,
        variables: { unfollowItem: { itemId } },
        fetchPolicy: "no-cache",
      });

/**
 * Follows or unfollows an item for the signed-in user, and sends the opposite if the user reverses the change during the
 * request. Updates the lists and counts of the whole app only after the server has confirmed the change. Returns whether
 * the item has changed.
 */
export async function changeItemFollow({ itemId, isFollowed }: { itemId: string; isFollowed: boolean }) {
  if (!itemId) return false;
  const hasChanged = await itemWishes.send(itemId, isFollowed, async (isWanted) => {
    try {
      await sendFollow(itemId, isWanted);
      return true;
    } catch (error) {
      showFailureToast(error);
      return false;
    }
  });
  if (!hasChanged) return false;
  applyItemFollow({ itemId, isFollowed });
  return true;
}

/** Updates the follow state of an item in the whole app. `followCount` is set if the server has sent it. */
export function applyItemFollow(update: FollowUpdate) {
  const { itemId, isFollowed } = update;
  for (const followInList of [
    followSearchRecommendItemList,
    followSearchMyLikeRecommendItemList,
    followSearchItemList,
  ]) {
    store.dispatch(followInList(update));
  }
  store.dispatch(setCurrentFollowItemIds({ itemId, isFollowed }));
  store.dispatch(followRecentlyViewItem({ itemId, isFollowed }));
  needUdpateFollowIdVar({ id: itemId, status: isFollowed });
  changeFollowCount(isFollowed ? 1 : -1);
  if (isFollowed) handleNotiVarChangeIsUnreadFollow(true);
}

const seenCountKey = VeskStorageIds.MyLikeFollow;

/** Adjusts the known counts at once, then fetches the count, which also sets those that are still unknown. */
function changeFollowCount(step: 1 | -1) {
  const followCount = myFollowCountVar();
  if (followCount !== null) myFollowCountVar(Math.max(0, followCount + step));
  const seenCount = VeskStorage.getNumber(seenCountKey);
  if (seenCount !== undefined) VeskStorage.set(seenCountKey, Math.max(0, seenCount + step));
  void refreshFollowCount();
}

async function refreshFollowCount() {
  const isSameUser = rememberUser();
  const count = await fetchFollowCount();
  // While a change is pending, it is unknown whether this count includes it. The change fetches the count again.
  if (count === undefined || itemWishes.isAnyPending() || !isSameUser()) return;
  myFollowCountVar(count);
  if (VeskStorage.getNumber(seenCountKey) === undefined) VeskStorage.set(seenCountKey, count);
}
