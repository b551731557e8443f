import type { EventProperties } from "@/analytics/logEvent";
import { useIsFollowed } from "@/features/items/follow/useIsFollowed";
import { useItemFollow } from "@/features/items/follow/useItemFollow";
import type { ItemEntity } from "@/features/items/opening/itemEntity";
import { userVar } from "@/state/session";

type FollowedEntity = Pick<ItemEntity, "id" | "isFollowed" | "followCount">;

/** Whether an item that came by GraphQL is followed, and by how many, counting in what the person changed since. */
export function useFollow(item: FollowedEntity) {
  const followItem = useItemFollow();
  const isFollow = useIsFollowed(item.id, item.isFollowed);
  const followCount = Math.max(0, item.followCount + Number(isFollow) - Number(item.isFollowed));

  function handleFollow(amplitudeEvent?: Partial<EventProperties>) {
    const isSignedIn = Boolean(userVar()?.id);
    return followItem({ follow: !isFollow, itemId: item.id, amplitudeEvent: isSignedIn ? amplitudeEvent : undefined });
  }

  return { isFollow, followCount, handleFollow };
}
