import type { ComponentProps } from "react";
import type { ItemDto } from "@/api/protocol/records/item";
import { ItemCounters } from "@/features/items/card/ItemCounters";
import { countFollowers, useIsFollowed } from "@/features/items/follow/useIsFollowed";

type Look = Pick<ComponentProps<typeof ItemCounters>, "isSmall" | "write" | "style">;

/** The counts of a card's item. They alone are drawn again when the item is followed. */
export function CardCounters({ item, ...look }: Look & { item: ItemDto }) {
  const follows = countFollowers(item, useIsFollowed(item.id, item.isFollowed));
  return <ItemCounters chats={item.chattingRoomCount} follows={follows} views={item.viewCount} {...look} />;
}
