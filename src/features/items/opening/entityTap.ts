/*
 * Supports taps on cards whose items come from GraphQL: it builds the analytics event and tells
 * whether an item page is already in front. The counterpart for gateway items is
 * `tapItemThumBrazeParams`.
 */
import type { NavigationProp, ParamListBase } from "@react-navigation/native";
import { EnumBrazeEventIds } from "@/analytics/events";
import { homeEnterSpotVar } from "@/analytics/homeEnterSpot";
import { ItemStatusToAmplitudeItemStatus } from "@/analytics/itemStatus";
import { EnumScreenNames } from "@/config/screenNames";
import type { ItemEntity } from "@/features/items/opening/itemEntity";

/**
 * The product's first designer wins over the item's own. The result is empty only if neither has a
 * name, so callers need no null check.
 */
export function entityDesignerName({ product, designers }: ItemEntity): string {
  return product?.designers[0]?.name ?? designers[0]?.name ?? "";
}

/** Checks the navigator of this screen and the one that contains the tabs, because the page may open in either. */
export function isProductPageInFront(navigation: NavigationProp<ParamListBase>): boolean {
  // The second entry is two levels up. If either parent is missing it is undefined, and the
  // optional chaining below counts it as no match.
  const navigators = [navigation, navigation.getParent()?.getParent()];
  return navigators.some((holder) => holder?.getState().routes.at(-1)?.name === EnumScreenNames.ScreenProductDetail);
}

/**
 * `wish` comes from the caller and not from the entity. An item without colours reports an empty
 * `item_color`.
 */
export function entityTapProperties(item: ItemEntity, wish: boolean) {
  const spot = homeEnterSpotVar();
  return {
    event_id: EnumBrazeEventIds.TapItemThumbnail,
    peer_id: item.seller?.id,
    item_id: item.id,
    designer: entityDesignerName(item),
    category: item.product?.categories[0]?.nameTag,
    condition: item.condition,
    price: item.price,
    item_status: ItemStatusToAmplitudeItemStatus[item.status],
    item_view_count: item.viewCount,
    item_follow_count: item.followCount,
    item_chat_count: item.occuredChatCount,
    home_enter_spot: spot.name,
    campaign_id: spot.deepLinkTag,
    item_color: item.representativeColors.map(({ nameForKorean }) => nameForKorean).join(","),
    product_name: item.product?.name,
    publish: item.status === "PUBLISHED",
    product_group: item.lineup?.name,
    wish,
  };
}
