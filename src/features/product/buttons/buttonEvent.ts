import type { EnumBrazeEventIds } from "@/analytics/events";
import { ItemDtoStatusToAmplitudeItemStatus } from "@/analytics/itemStatus";
import { ItemDto_Status, itemDto_ConditionToJSON } from "@/api/protocol/records/item";
import type { SellingGetItemDetailResult_Item } from "@/api/protocol/selling";

/** Returns the event for a tap on one of the bar's main buttons. */
export function buttonEvent(event_id: EnumBrazeEventIds, { item, seller }: SellingGetItemDetailResult_Item) {
  return {
    event_id,
    peer_id: seller?.id,
    item_id: item?.id,
    designer: item?.designer?.name,
    condition: item && itemDto_ConditionToJSON(item.condition),
    item_price: item?.priceAmount?.amount,
    item_status: ItemDtoStatusToAmplitudeItemStatus[item?.status ?? ItemDto_Status.UNRECOGNIZED],
    publish: item?.status === ItemDto_Status.PUBLISHED,
  };
}
