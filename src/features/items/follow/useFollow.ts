import type { EventProperties } from "@/analytics/logEvent";
import { useFollowCount, useIsFollowed } from "@/features/items/follow/useIsFollowed";
import { useItemFollow } from "@/features/items/follow/useItemFollow";
import type { ItemEntity } from "@/features/items/opening/itemEntity";
import { userVar } from "@/state/person/session";

/** Whether an item that came by GraphQL is followed, by how many, and what its heart does. */
export function useFollow(item: Pick<ItemEntity, "id" | "isFollowed" | "followCount">) {
  const followItem = useItemFollow();
  const isFollow = useIsFollowed(item.id, item.isFollowed);
  const followCount = useFollowCount(item);

  function handleFollow(amplitudeEvent?: Partial<EventProperties>) {
    const isSignedIn = Boolean(userVar()?.id);
    return followItem({ follow: !isFollow, itemId: item.id, amplitudeEvent: isSignedIn ? amplitudeEvent : undefined });
  }

  return { isFollow, followCount, handleFollow };
}
