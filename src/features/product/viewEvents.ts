import { EnumAmplitudeMissingValues } from "@/analytics/values";
import {
  type ItemDto,
  ItemDto_Status,
  itemDto_ConditionToJSON,
  itemDto_StatusToJSON,
} from "@/api/protocol/records/item";
import type { CommerceParameters } from "@/platform/analytics/types";
import type { ProductDetailParams } from "@/routes/screenParams";

interface ItemView {
  item: ItemDto;
  section?: string;
  screen?: ProductDetailParams["amplitudeReferral"];
  lineupName?: string;
  /** The card that led to the page. */
  itemDtoData?: ItemDto;
  blockId?: string;
  campaign?: string;
  keyword?: string;
}

/** Properties of an item view for the attribution service. */
export function viewItemPageAppsFlyerParams({ item, itemDtoData, ...view }: ItemView) {
  const appTab = itemDtoData?.adminDeckName;
  return {
    peer_id: item.sellerId,
    item_id: item.id,
    price: item.priceAmount?.amount,
    item_status: itemDto_StatusToJSON(item.status),
    designer: item.designer?.name,
    category: item.product?.representativeCategory?.nameForKorean,
    condition: itemDto_ConditionToJSON(item.condition),
    item_color: item.representativeColors.map(({ nameForKorean }) => nameForKorean).join(","),
    publish: item.status === ItemDto_Status.PUBLISHED,
    wish: item.isFollowed,
    product_name: item.product?.name,
    product_group: view.lineupName,
    source: item.isExternalItem ? "오라델 카페" : "베스크 앱",
    ...(appTab && { app_tab: appTab.value }),
    block_id: view.blockId,
    section: view.section || EnumAmplitudeMissingValues.Section,
    screen: view.screen || EnumAmplitudeMissingValues.Screen,
    campaign: view.campaign,
    keyword: view.keyword,
  };
}

/** Properties of an item view in the format of e-commerce analytics. */
export function viewItemCommerceParams({ item, blockId, campaign }: ItemView): CommerceParameters {
  const { product } = item;
  return {
    currency: "KRW",
    value: item.priceAmount?.amount ?? 0,
    items: [
      {
        item_brand: product?.designers[0]?.name ?? item.designer?.name ?? "",
        item_id: item.id,
        item_list_id: blockId,
        item_list_name: campaign,
        item_name: item.name,
        item_category: product?.representativeCategory?.nameForKorean ?? "none",
        item_category2: item.categoryId?.value ?? "none",
        item_category3: product?.name ?? "none",
        item_variant: itemDto_ConditionToJSON(item.condition),
      },
    ],
  };
}
