import { useMemo } from "react";
import { EnumBrazeEventIds } from "@/analytics/events";
import type { EventProperties } from "@/analytics/logEvent";
import { useLogEvent } from "@/analytics/useLogEvent";
import graphqlClient from "@/api/graphql/client";
import { USER_CHECK_ITEM_ISFOLLOWED } from "@/api/graphql/documents/item";
import { applyItemFollow, changeItemFollow, itemWishes } from "@/features/items/follow/changeItemFollow";
import { whenSignedIn } from "@/navigation/whenSignedIn";
import { playHaptic } from "@/platform/haptics";
import type { FollowUpdate } from "@/state/search/follow";
import { handleOpenToastMessage } from "@/ui/overlay/toast/toast";

/** `followCount` is set only if the account already followed the item, so that no request was needed. */
export type FollowCallback = (change: FollowUpdate) => void;

export interface FollowRequest {
  /** False unfollows the item. */
  follow?: boolean;
  itemId?: string;
  /** Runs after the server has confirmed the change. */
  callback?: FollowCallback;
  /** Properties of the analytics event for a follow. Without them, no event is logged. */
  amplitudeEvent?: Partial<EventProperties>;
}

/** Returns the function that follows or unfollows an item. Visitors sign in first; the item is followed after that. */
export function useItemFollow() {
  const logEvent = useLogEvent();
  return useMemo(() => createItemFollow(logEvent), [logEvent]);
}

function createItemFollow(logEvent: (event: EventProperties) => void) {
  async function change(itemId: string, isFollowed: boolean, { callback, amplitudeEvent }: FollowRequest) {
    playHaptic("rigid");
    // The heart does not show a pending change yet, so `isFollowed` is the same as at the first tap.
    const pending = itemWishes.reverse(itemId);
    if (pending) return void (await pending);
    if (isFollowed && amplitudeEvent) logEvent({ ...amplitudeEvent, event_id: EnumBrazeEventIds.TapWishItem });
    if (!(await changeItemFollow({ itemId, isFollowed }))) return;
    if (isFollowed) handleOpenToastMessage("관심 아이템으로 등록되었습니다.");
    callback?.({ isFollowed, itemId });
  }

  /** Asks the server first, because the account may already follow the item. */
  async function followAfterSignIn(itemId: string, request: FollowRequest) {
    const answer = await graphqlClient
      .query({ query: USER_CHECK_ITEM_ISFOLLOWED, variables: { itemId }, fetchPolicy: "network-only" })
      .catch(() => undefined);
    if (!answer) return;
    const item = answer.data?.userGetItem;
    if (!item?.isFollowed) return change(itemId, true, request);
    const update = { itemId, isFollowed: true, followCount: item.followCount };
    request.callback?.(update);
    applyItemFollow(update);
  }

  return async (request: FollowRequest) => {
    const { itemId, follow = false } = request;
    if (!itemId) return;
    await whenSignedIn(
      () => change(itemId, follow, request),
      () => followAfterSignIn(itemId, request),
    );
  };
}
