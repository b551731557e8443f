import graphqlClient from "@/api/graphql/client";
import { USER_FOLLOW_ITEM, USER_UNFOLLOW_ITEM } from "@/api/graphql/documents/item";
import { fetchFollowCount } from "@/features/items/follow/followCount";
import { VeskStorage, VeskStorageIds } from "@/session/storage";
import { handleNotiVarChangeIsUnreadFollow } from "@/state/messages/notifications";
import { watchPerson } from "@/state/person/session";
import { type FollowUpdate, myFollowCountVar, needUdpateFollowIdVar } from "@/state/search/follow";
import { followRecentlyViewItem } from "@/state/slices/recentlyViewed";
import { followSearchMyLikeRecommendItemList, followSearchRecommendItemList } from "@/state/slices/recommendItemLists";
import { followSearchItemList, setCurrentFollowItemIds } from "@/state/slices/searchItemList";
import { store } from "@/state/store";
import { toastFailure } from "@/ui/popup/explainFailure";

const running = new Set<string>();

/** Whether the server is being asked about this item already. */
export const isFollowChanging = (itemId: string) => running.has(itemId);

/**
 * Follows an item or ends that, for the signed-in person. Once the server has agreed, everything in the app that shows
 * the item, and every count of likes, goes along; until then, and after a refusal, nothing changes. Tells whether it
 * was done.
 */
export async function changeItemFollow({ itemId, isFollowed }: { itemId: string; isFollowed: boolean }) {
  if (!itemId || running.has(itemId)) return false;
  const isStillHere = watchPerson();
  running.add(itemId);
  try {
    await (isFollowed
      ? graphqlClient.mutate({
          mutation: USER_FOLLOW_ITEM,
          variables: { followItem: { itemId } },
          fetchPolicy: "no-cache",
        })
      : graphqlClient.mutate({
          mutation: USER_UNFOLLOW_ITEM,
          variables: { unfollowItem: { itemId } },
          fetchPolicy: "no-cache",
        }));
  } catch (error) {
    toastFailure(error);
    return false;
  } finally {
    running.delete(itemId);
  }
  if (!isStillHere()) return false;
  showItemFollow({ itemId, isFollowed });
  return true;
}

/** Says in the whole app what the server said of an item. The count comes along when the server told it. */
export function showItemFollow(update: FollowUpdate) {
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
  countLikes(isFollowed ? 1 : -1);
  if (isFollowed) handleNotiVarChangeIsUnreadFollow(true);
}

const seenLikes = VeskStorageIds.MyLikeFollow;

/** Moves the counts that are known, then asks the server, whose answer starts those that are not. */
function countLikes(step: 1 | -1) {
  const known = myFollowCountVar();
  if (known !== null) myFollowCountVar(Math.max(0, known + step));
  const seen = VeskStorage.getNumber(seenLikes);
  if (seen !== undefined) VeskStorage.set(seenLikes, Math.max(0, seen + step));
  void askForCount();
}

async function askForCount() {
  const isStillHere = watchPerson();
  const count = await fetchFollowCount();
  // A change on its way may be in this number or not; it will ask again.
  if (count === undefined || running.size > 0 || !isStillHere()) return;
  myFollowCountVar(count);
  if (VeskStorage.getNumber(seenLikes) === undefined) VeskStorage.set(seenLikes, count);
}
