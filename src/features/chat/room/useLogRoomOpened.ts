import { useEffect, useEffectEvent } from "react";
import { EnumBrazeEventIds } from "@/analytics/events";
import { ItemStatusToAmplitudeItemStatus } from "@/analytics/itemStatus";
import { useLogEvent } from "@/analytics/useLogEvent";
import { useRoom, useRoomPurchase } from "@/features/chat/room/useRoom";

/** Logs once, with what is known when the room opens. */
export function useLogRoomOpened(messagesOnFirstPage?: number) {
  const logEvent = useLogEvent();
  const { peerId } = useRoom();
  const { item } = useRoomPurchase();
  const category = item && "category" in item ? item.category : undefined;

  const log = useEffectEvent(() =>
    logEvent({
      event_id: EnumBrazeEventIds.TapChatRoom,
      peer_id: peerId,
      item_id: item?.id,
      condition: item?.condition,
      designer: item?.product?.designers?.[0]?.name ?? item?.designers?.[0]?.name,
      category: category && "nameTag" in category ? category.nameTag : undefined,
      item_price: item?.price,
      item_status: item?.status && ItemStatusToAmplitudeItemStatus[item.status],
      number_of_messages_sent: messagesOnFirstPage,
    }),
  );
  useEffect(() => void log(), []);
}
