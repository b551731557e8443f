import { EnumBrazeEventIds } from "@/analytics/events";
import { homeEnterSpotVar } from "@/analytics/homeEnterSpot";
import type { EventProperties } from "@/analytics/logEvent";
import { type ItemDto, ItemDto_Status, itemDto_ConditionToJSON } from "@/api/protocol/records/item";

/** Where a card stands. */
interface Place {
  screen?: EventProperties["screen"];
  section?: string;
  lineupName?: string;
  blockId?: string;
}

interface ViewPlace extends Place {
  /** The card that led to the page. */
  itemDtoData?: ItemDto;
  campaign?: string;
  keyword?: string;
}

function colorNames({ representativeColors }: ItemDto): string | undefined {
  return representativeColors?.map(({ nameForKorean }) => nameForKorean).join(",") || undefined;
}

/** What both the tap on a card and the look at its page tell of the item. */
export function itemProperties(item: ItemDto) {
  return {
    peer_id: item.sellerId,
    item_id: item.id,
    designer: item.designer?.name,
    price: item.priceAmount?.amount,
    item_status: item.status,
    item_color: colorNames(item),
    publish: item.status === ItemDto_Status.PUBLISHED,
    wish: item.isFollowed,
  };
}

const placeProperties = ({ lineupName, blockId }: Place) => ({ product_group: lineupName, blockId });

export function tapItemThumBrazeParams({ item, ...place }: Place & { item: ItemDto }) {
  const spot = homeEnterSpotVar();
  return {
    event_id: EnumBrazeEventIds.TapItemThumbnail,
    ...itemProperties(item),
    ...placeProperties(place),
    category: item.designer?.nameTag,
    condition: item.condition,
    item_view_count: item.viewCount,
    item_follow_count: item.followCount,
    item_chat_count: item.chattingRoomCount,
    home_enter_spot: spot.name,
    campaign_id: spot.deepLinkTag,
    product_name: item.publicName ? item.publicName.value : `${item.name} ${item.subName}`,
    screen: place.screen,
    source: item.isExternalItem ? "오라델 카페" : "베스크앱",
    app_tab: item.adminDeckName?.value,
    ...(place.section && { section: place.section }),
  };
}

export function viewItemPageBrazeParams({ item, ...place }: ViewPlace & { item: ItemDto }) {
  return {
    event_id: EnumBrazeEventIds.ViewItemPage,
    ...itemProperties(item),
    ...placeProperties(place),
    category: item.product?.representativeCategory?.nameForKorean,
    name: item.name,
    condition: itemDto_ConditionToJSON(item.condition),
    product_name: item.product?.name,
    source: item.isExternalItem ? "오라델 카페" : "베스크 앱",
    app_tab: place.itemDtoData?.adminDeckName?.value,
    campaign: place.campaign,
    keyword: place.keyword,
    ...(place.section && { section: place.section }),
    ...(place.screen && { screen: place.screen }),
  };
}

/** What a heart on a card tells when the item is followed. */
export function wishItemParams({ item, screen, blockId }: Place & { item: ItemDto }) {
  return {
    screen,
    item_id: item.id,
    app_tab: item.adminDeckName?.value,
    blockId,
    designer: item.designer?.name,
    category: item.product?.categories[0]?.nameForKorean,
    condition: itemDto_ConditionToJSON(item.condition),
  };
}
