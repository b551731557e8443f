/*
 * Builds the analytics properties for card taps, item page views and follows of gateway items.
 * Taps and views start from the same item and location properties and then add their own, while a
 * follow has a smaller set. Nothing is logged here: callers pass the result on, and may add to it
 * first, as `ItemListCard` does with `campaign`.
 */
import { EnumBrazeEventIds } from "@/analytics/events";
import { homeEnterSpotVar } from "@/analytics/homeEnterSpot";
import type { EventProperties } from "@/analytics/logEvent";
import { type ItemDto, ItemDto_Status, itemDto_ConditionToJSON } from "@/api/protocol/records/item";

/** Where a card is shown. */
interface CardLocation {
  screen?: EventProperties["screen"];
  section?: string;
  lineupName?: string;
  blockId?: string;
}

interface PageSource extends CardLocation {
  /** The card that led to the page. */
  itemDtoData?: ItemDto;
  campaign?: string;
  keyword?: string;
}

function colorNames({ representativeColors }: ItemDto): string | undefined {
  // Black and gold give "검정,금색". A missing list and an empty one both give undefined, because the
  // empty text from `join` is falsy.
  return representativeColors?.map(({ nameForKorean }) => nameForKorean).join(",") || undefined;
}

/** Item properties that the events for card taps and page views share. */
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

/**
 * Renames `lineupName` to `product_group`. Both keys are present even when their values are
 * undefined.
 */
const locationProperties = ({ lineupName, blockId }: CardLocation) => ({ product_group: lineupName, blockId });

/**
 * Here `condition` is the enum's number, so SS is sent as 0, while the two functions below send
 * its name. A public name replaces the name and sub-name together.
 */
export function tapItemThumBrazeParams({ item, ...location }: CardLocation & { item: ItemDto }) {
  // Read at the moment of the call, so build the event when the tap happens and not during
  // rendering.
  const spot = homeEnterSpotVar();
  return {
    event_id: EnumBrazeEventIds.TapItemThumbnail,
    ...itemProperties(item),
    ...locationProperties(location),
    category: item.designer?.nameTag,
    condition: item.condition,
    item_view_count: item.viewCount,
    item_follow_count: item.followCount,
    item_chat_count: item.chattingRoomCount,
    home_enter_spot: spot.name,
    campaign_id: spot.deepLinkTag,
    product_name: item.publicName ? item.publicName.value : `${item.name} ${item.subName}`,
    screen: location.screen,
    source: item.isExternalItem ? "오라델 카페" : "베스크앱",
    app_tab: item.adminDeckName?.value,
    ...(location.section && { section: location.section }),
  };
}

/**
 * `app_tab` comes from the card that led to the page, not from the item itself, so it is undefined
 * if the page was opened without a card. An empty section or screen leaves its key out. The
 * `source` label has a space that the tap event's label lacks, and the tests fix both spellings.
 */
export function viewItemPageBrazeParams({ item, ...location }: PageSource & { item: ItemDto }) {
  return {
    event_id: EnumBrazeEventIds.ViewItemPage,
    ...itemProperties(item),
    ...locationProperties(location),
    category: item.product?.representativeCategory?.nameForKorean,
    name: item.name,
    condition: itemDto_ConditionToJSON(item.condition),
    product_name: item.product?.name,
    source: item.isExternalItem ? "오라델 카페" : "베스크 앱",
    app_tab: location.itemDtoData?.adminDeckName?.value,
    campaign: location.campaign,
    keyword: location.keyword,
    ...(location.section && { section: location.section }),
    ...(location.screen && { screen: location.screen }),
  };
}

/** Event properties for a follow from a card. */
export function wishItemParams({ item, screen, blockId }: CardLocation & { item: ItemDto }) {
  // Contains no `event_id`, unlike the results of the two functions above.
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
