/*
 * Describes an imported item as an external item record, with prices written as strings. Two
 * statuses are derived independently from the same item: `originStatus` distinguishes on sale,
 * sold and everything else, while `status` depends only on whether the item is CANCELED.
 */
import type { PartOf } from "@/api/gateway/codec";
import {
  ExternalItemDto_ExternalItemCompany as Company,
  ExternalItemDto_ExternalItemDeliveryType as DeliveryType,
  type ExternalItemDto,
  ExternalItemDto_ExternalItemStatus as OriginStatus,
  ExternalItemDto_StatusType as Status,
  ExternalItemDto_ExternalItemVendor as Vendor,
} from "@/api/protocol/records/externalItem";
import { type Item, isOnSale, isSold } from "../../world/items";
import { refusal } from "../../world/refusal";
import { optional } from "./values";

function originStatus(item: Item): OriginStatus {
  // An item that is neither on sale nor sold is reported as deleted at its origin.
  if (isOnSale(item)) return OriginStatus.SALE;
  return isSold(item) ? OriginStatus.SOLD_OUT : OriginStatus.DELETED;
}

/** An item that the shop has imported from the outside community. */
export function externalItemRecord(item: Item): PartOf<ExternalItemDto> {
  // Also narrows the type, so that `external.articleId` can be read below.
  if (!item.external) throw refusal("카페에서 가져온 상품이 아닙니다.");
  // Without an original price, the current price serves as both first and last price: an item at
  // 30000 gives "30000" twice.
  return {
    id: item.id,
    originStatus: originStatus(item),
    status: item.status === "CANCELED" ? Status.STATUS_TYPE_DELETED : Status.PUBLISHED,
    vendor: Vendor.NAVER,
    company: Company.ORADEL,
    naverCafeArticleId: { value: item.external.articleId },
    productName: item.name,
    whereToGetIt: { value: item.whereToGetIt },
    whenToBuy: { value: item.whenToGetIt },
    firstPriceAmount: String(item.originPrice ?? item.price),
    lastPriceAmount: { value: String(item.price) },
    details: { value: item.description },
    deliveryTypes: [item.transactionType === "DIRECT" ? DeliveryType.MEET : DeliveryType.DELIVERY],
    sellerId: { value: item.sellerId },
    productId: optional(item.productId),
    viewCount: item.viewCount,
    followCount: item.followCount,
    articleCreatedAt: { value: new Date(item.createdAt).toISOString() },
  };
}
