import type { EventProperties } from "@/analytics/logEvent";
import type { ItemDto } from "@/api/protocol/records/item";
import { CardHeart } from "@/features/items/card/CardHeart";
import { useIsFollowed } from "@/features/items/follow/useIsFollowed";
import { type FollowCallback, useItemFollow } from "@/features/items/follow/useItemFollow";
import { isExternalItemSeller } from "@/features/items/marks/partnerSeller";
import { wishItemParams } from "@/features/items/opening/itemEvents";
import { thumbnailItemName } from "@/ui/format/image";

interface FollowHeartProps {
  item: ItemDto;
  amplitudeReferral?: EventProperties["screen"];
  blockId?: string;
  followCallback?: FollowCallback;
  /** Overrides both the item's own state and the user's last choice. */
  isFollowdProps?: boolean;
}

/** The follow button of an item from the gateway. A follow re-renders only this component, not the card. */
export function FollowHeart({ item, amplitudeReferral, blockId, followCallback, isFollowdProps }: FollowHeartProps) {
  const followItem = useItemFollow();
  const isKnownAsFollowed = useIsFollowed(item.id, item.isFollowed);
  if (isExternalItemSeller(item.sellerId)) return null;

  const isFollowed = isFollowdProps ?? isKnownAsFollowed;
  return (
    <CardHeart
      key={item.id}
      name={thumbnailItemName(item)}
      isFollowed={isFollowed}
      onPress={() =>
        followItem({
          follow: !isFollowed,
          itemId: item.id,
          callback: followCallback,
          amplitudeEvent: wishItemParams({ item, screen: amplitudeReferral, blockId }),
        })
      }
    />
  );
}
