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

/** The items with a pending request, and whether the user wants to follow them. */
const pendingWishes = new Map<string, boolean>();

/** Takes back a pending follow or unfollow, or wants it again. Returns false if no request for the item is pending. */
export function reversePendingFollow(itemId: string): boolean {
  const isWanted = pendingWishes.get(itemId);
  if (isWanted === undefined) return false;
  pendingWishes.set(itemId, !isWanted);
  return true;
}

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
  if (!itemId || pendingWishes.has(itemId)) return false;
  const isSameUser = rememberUser();
  let isStored = !isFollowed;
  pendingWishes.set(itemId, isFollowed);
  try {
    while (isSameUser() && isStored !== pendingWishes.get(itemId)) {
      await sendFollow(itemId, !isStored);
      isStored = !isStored;
    }
  } catch (error) {
    showFailureToast(error);
  } finally {
    pendingWishes.delete(itemId);
  }
  if (!isSameUser() || isStored !== isFollowed) return false;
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
  if (count === undefined || pendingWishes.size > 0 || !isSameUser()) return;
  myFollowCountVar(count);
  if (VeskStorage.getNumber(seenCountKey) === undefined) VeskStorage.set(seenCountKey, count);
}
