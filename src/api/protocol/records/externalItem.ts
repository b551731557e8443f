/*
 * Describes a crawled outside listing as a protobuf-style record, together with the enumerations
 * its fields use. Each enumeration is built first as a runtime object; a type is then derived from
 * it, and converters supplies its JSON pair. The message descriptor reads those objects while the
 * module loads, so they have to be initialised above it. The record type is derived from the
 * descriptor, which keeps field kinds defined in one place.
 */
import { message, type RecordOf, repeated } from "@/api/gateway/codec";
import { converters, enumeration, type ValueOf } from "@/api/gateway/enumeration";
import { bool, string, uint64 } from "@/api/gateway/kinds";
import { StringValue } from "./values";

export const protobufPackage = "com.tarvelon.vesk.protocol.external";

/**
 * These are the finer states carried by originStatus, while status uses the three-way StatusType
 * below. The numbers do not line up: 1 is SALE here but PUBLISHED there, and 2 is SOLD_OUT here
 * but STATUS_TYPE_DELETED there. Moving a value between the two fields therefore needs a mapping
 * by name.
 */
export const ExternalItemDto_ExternalItemStatus = enumeration({
  DRAFT: 0,
  SALE: 1,
  SOLD_OUT: 2,
  RESERVATION: 3,
  ESCROW: 4,
  RESERVATION_ESCROW: 5,
  DELETED: 6,
});
export type ExternalItemDto_ExternalItemStatus = ValueOf<typeof ExternalItemDto_ExternalItemStatus>;
/**
 * The pair is unpacked by position, with the FromJSON function first; swapped names would still
 * bind, but to the opposite directions.
 */
export const [externalItemDto_ExternalItemStatusFromJSON, externalItemDto_ExternalItemStatusToJSON] = converters(
  ExternalItemDto_ExternalItemStatus,
);

export const ExternalItemDto_StatusType = enumeration({ STATUS_TYPE_DRAFT: 0, PUBLISHED: 1, STATUS_TYPE_DELETED: 2 });
export type ExternalItemDto_StatusType = ValueOf<typeof ExternalItemDto_StatusType>;
export const [externalItemDto_StatusTypeFromJSON, externalItemDto_StatusTypeToJSON] =
  converters(ExternalItemDto_StatusType);

export const ExternalItemDto_ExternalItemVendor = enumeration({ NAVER: 0, LINK_PRICE: 1 });
export type ExternalItemDto_ExternalItemVendor = ValueOf<typeof ExternalItemDto_ExternalItemVendor>;
export const [externalItemDto_ExternalItemVendorFromJSON, externalItemDto_ExternalItemVendorToJSON] = converters(
  ExternalItemDto_ExternalItemVendor,
);

export const ExternalItemDto_ExternalItemCompany = enumeration({ ORADEL: 0, PARTNER_SHOP: 1 });
export type ExternalItemDto_ExternalItemCompany = ValueOf<typeof ExternalItemDto_ExternalItemCompany>;
export const [externalItemDto_ExternalItemCompanyFromJSON, externalItemDto_ExternalItemCompanyToJSON] = converters(
  ExternalItemDto_ExternalItemCompany,
);

export const ExternalItemDto_ExternalItemDeliveryType = enumeration({ DELIVERY: 0, MEET: 1 });
export type ExternalItemDto_ExternalItemDeliveryType = ValueOf<typeof ExternalItemDto_ExternalItemDeliveryType>;
export const [externalItemDto_ExternalItemDeliveryTypeFromJSON, externalItemDto_ExternalItemDeliveryTypeToJSON] =
  converters(ExternalItemDto_ExternalItemDeliveryType);

/**
 * Under protobuf rules the number identifies a field on the wire, so lines may be reordered but
 * numbers must stay put. firstPriceAmount is a bare string, whereas lastPriceAmount is wrapped and
 * can be absent as distinct from empty.
 */
export const ExternalItemDto = message("ExternalItemDto", {
  id: [1, string],
  originStatus: [2, ExternalItemDto_ExternalItemStatus],
  status: [3, ExternalItemDto_StatusType],
  vendor: [4, ExternalItemDto_ExternalItemVendor],
  company: [5, ExternalItemDto_ExternalItemCompany],
  naverCafeId: [6, StringValue],
  naverCafeMenuId: [7, StringValue],
  naverCafeArticleId: [8, StringValue],
  productName: [9, string],
  whereToGetIt: [10, StringValue],
  whenToBuy: [11, StringValue],
  firstPriceAmount: [12, string],
  lastPriceAmount: [13, StringValue],
  details: [14, StringValue],
  deliveryTypes: [15, repeated(ExternalItemDto_ExternalItemDeliveryType)],
  sellerId: [16, StringValue],
  productId: [17, StringValue],
  naverCafeSellerId: [18, StringValue],
  syncId: [19, StringValue],
  viewCount: [20, uint64],
  followCount: [21, uint64],
  isWrongThumbnail: [22, bool],
  articleCreatedAt: [23, StringValue],
  firstCrawled: [24, StringValue],
  lastCrawledAt: [25, StringValue],
  failedCrawledAt: [26, StringValue],
});
export type ExternalItemDto = RecordOf<typeof ExternalItemDto>;
