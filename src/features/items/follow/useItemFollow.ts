import { useMemo } from "react";
import { EnumBrazeEventIds } from "@/analytics/events";
import type { EventProperties } from "@/analytics/logEvent";
import { useLogEvent } from "@/analytics/useLogEvent";
import graphqlClient from "@/api/graphql/client";
import { USER_CHECK_ITEM_ISFOLLOWED } from "@/api/graphql/documents/item";
import { changeItemFollow, isFollowChanging, showItemFollow } from "@/features/items/follow/changeItemFollow";
import { whenSignedIn } from "@/navigation/whenSignedIn";
import { playHaptic } from "@/platform/haptics";
import type { FollowUpdate } from "@/state/search/follow";
import { handleOpenToastMessage } from "@/ui/popup/toast";

/** The server's count comes along where the follow needed none of its own. */
export type FollowCallback = (change: FollowUpdate) => void;

export interface FollowRequest {
  /** False ends the following. */
  follow?: boolean;
  itemId?: string;
  /** Runs once the server has agreed. */
  callback?: FollowCallback;
  /** What the event of a follow tells; without it there is no event. */
  amplitudeEvent?: Partial<EventProperties>;
}

/** What a heart does. A visitor is asked to sign in, and the item is then followed by itself. */
export function useItemFollow() {
  const logEvent = useLogEvent();
  return useMemo(() => createItemFollow(logEvent), [logEvent]);
}

function createItemFollow(logEvent: (event: EventProperties) => void) {
  async function change(itemId: string, isFollowed: boolean, { callback, amplitudeEvent }: FollowRequest) {
    if (isFollowChanging(itemId)) return;
    playHaptic("rigid");
    if (isFollowed && amplitudeEvent) logEvent({ ...amplitudeEvent, event_id: EnumBrazeEventIds.TapWishItem });
    if (!(await changeItemFollow({ itemId, isFollowed }))) return;
    if (isFollowed) handleOpenToastMessage("관심 아이템으로 등록되었습니다.");
    callback?.({ isFollowed, itemId });
  }

  /** The account may follow the item already, from another phone. */
  async function followAfterSignIn(itemId: string, request: FollowRequest) {
    const answer = await graphqlClient
      .query({ query: USER_CHECK_ITEM_ISFOLLOWED, variables: { itemId }, fetchPolicy: "network-only" })
      .catch(() => undefined);
    if (!answer) return;
    const item = answer.data?.userGetItem;
    if (!item?.isFollowed) return change(itemId, true, request);
    const update = { itemId, isFollowed: true, followCount: item.followCount };
    request.callback?.(update);
    showItemFollow(update);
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
