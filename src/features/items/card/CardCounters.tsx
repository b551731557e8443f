import type { ComponentProps } from "react";
import type { ItemDto } from "@/api/protocol/records/item";
import { ItemCounters } from "@/features/items/card/ItemCounters";
import { countFollowers, useIsFollowed } from "@/features/items/follow/useIsFollowed";

type CounterProps = Pick<ComponentProps<typeof ItemCounters>, "isSmall" | "formatCount" | "style">;

/** A separate component, so that a follow re-renders only the counts and not the whole card. */
export function CardCounters({ item, ...counterProps }: CounterProps & { item: ItemDto }) {
  const follows = countFollowers(item, useIsFollowed(item.id, item.isFollowed));
  return <ItemCounters chats={item.chattingRoomCount} follows={follows} views={item.viewCount} {...counterProps} />;
}
