import type { EventProperties } from "@/analytics/logEvent";
import { countFollowers, useChosenFollow } from "@/features/items/follow/useIsFollowed";
import { useItemFollow } from "@/features/items/follow/useItemFollow";
import type { ItemEntity } from "@/features/items/opening/itemEntity";
import { userVar } from "@/state/user/session";

/** The follow state, the follow count and the tap handler for an item from GraphQL. */
export function useFollow(item: Pick<ItemEntity, "id" | "isFollowed" | "followCount">) {
  const followItem = useItemFollow();
  const isFollow = useChosenFollow(item.id) ?? item.isFollowed;
  const followCount = countFollowers(item, isFollow);

  function handleFollow(amplitudeEvent?: Partial<EventProperties>) {
    const isSignedIn = Boolean(userVar()?.id);
    return followItem({ follow: !isFollow, itemId: item.id, amplitudeEvent: isSignedIn ? amplitudeEvent : undefined });
  }

  return { isFollow, followCount, handleFollow };
}
