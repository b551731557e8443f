/*
 * Declares the wire shapes for searching, counting and opening purchased items, for the inspection
 * report and for listing the coupons of a purchase. Each schema is a value built by message() from
 * [field number, kind] pairs, and its TypeScript type is derived from that same value, so the two
 * cannot drift apart. Smaller schemas are nested by passing the constant itself as a kind, with
 * repeated() for lists. Those references are evaluated while the module loads, so a nested
 * constant must be declared above the schema that uses it. The search result and the single-item
 * result share one item schema.
 */
import { message, type RecordOf, repeated } from "@/api/gateway/codec";
import { converters, enumeration, type ValueOf } from "@/api/gateway/enumeration";
import { bool, string, uint64 } from "@/api/gateway/kinds";
import { UserCouponDto } from "./records/coupon";
import { ItemDto, ItemDto_Status } from "./records/item";
import {
  DeliveryDto_DeliveryLastType,
  PurchaseDto_CloseReason,
  PurchaseDto_Status,
  PurchaseDto_TransactionType,
} from "./records/purchase";
import { StringValue } from "./records/values";

/**
 * Kept as a separate constant: the names handed to message() below are bare and do not include
 * this package prefix.
 */
export const protobufPackage = "com.tarvelon.vesk.protocol.external.buying";

/**
 * The numbers are the encoded values, not list positions: CLOSED is the fourth member but has the
 * value 4, because 3 is skipped. Renumbering to close the gap would change the meaning of data
 * already exchanged with a peer.
 */
export const BuyingSearchBuyingItemsRequest_PurchaseStatusIn = enumeration({
  PAID: 0,
  ON_DELIVERY: 1,
  SOLD: 2,
  CLOSED: 4,
  ACCEPTED: 5,
});
/**
 * A type and a constant may share a name because TypeScript keeps types and values apart; inside
 * typeof the name means the constant. One import therefore gives callers both.
 */
export type BuyingSearchBuyingItemsRequest_PurchaseStatusIn = ValueOf<
  typeof BuyingSearchBuyingItemsRequest_PurchaseStatusIn
>;
/**
 * The pair is unpacked by position, parser first and serializer second, so swapping the two names
 * would silently swap their roles.
 */
export const [
  buyingSearchBuyingItemsRequest_PurchaseStatusInFromJSON,
  buyingSearchBuyingItemsRequest_PurchaseStatusInToJSON,
] = converters(BuyingSearchBuyingItemsRequest_PurchaseStatusIn);

/**
 * In protobuf a field is identified by its number, not its name, so a property can be renamed on
 * the wire without harm but its number must stay. The token uses the StringValue wrapper, which
 * can tell a missing token from an empty one; query is a plain string.
 */
export const BuyingSearchBuyingItemsRequest = message("BuyingSearchBuyingItemsRequest", {
  isDesc: [1, bool],
  purchaseStatuses: [2, repeated(BuyingSearchBuyingItemsRequest_PurchaseStatusIn)],
  query: [101, string],
  nextToken: [201, StringValue],
});
export type BuyingSearchBuyingItemsRequest = RecordOf<typeof BuyingSearchBuyingItemsRequest>;

/**
 * Has the same names and numbers as BuyingGetItemResult_InspectionResultType but is a separate
 * constant with its own converters, so a member added to one does not appear in the other.
 */
export const BuyingSearchBuyingItemsResult_InspectionResultType = enumeration({
  UNKNOWN: 0,
  GENUINE: 1,
  FAKE: 2,
  WITHHOLD: 3,
  UNJUDGEMENTABLE: 4,
});
export type BuyingSearchBuyingItemsResult_InspectionResultType = ValueOf<
  typeof BuyingSearchBuyingItemsResult_InspectionResultType
>;
export const [
  buyingSearchBuyingItemsResult_InspectionResultTypeFromJSON,
  buyingSearchBuyingItemsResult_InspectionResultTypeToJSON,
] = converters(BuyingSearchBuyingItemsResult_InspectionResultType);

/**
 * This is the enumeration that the item schema below refers to, so it has to be initialized first;
 * moving it under that schema would throw a ReferenceError on import.
 */
export const BuyingGetItemResult_InspectionResultType = enumeration({
  UNKNOWN: 0,
  GENUINE: 1,
  FAKE: 2,
  WITHHOLD: 3,
  UNJUDGEMENTABLE: 4,
});
export type BuyingGetItemResult_InspectionResultType = ValueOf<typeof BuyingGetItemResult_InspectionResultType>;
export const [buyingGetItemResult_InspectionResultTypeFromJSON, buyingGetItemResult_InspectionResultTypeToJSON] =
  converters(BuyingGetItemResult_InspectionResultType);

/**
 * Used as a list element by the search result and as the single field of the get result, so a
 * changed field affects both responses. Purchase state sits beside the nested item instead of
 * inside it.
 */
export const BuyingGetItemResult_Item = message("BuyingGetItemResult_Item", {
  item: [1, ItemDto],
  purchaseId: [2, string],
  closeReason: [3, PurchaseDto_CloseReason],
  purchaseStatus: [4, PurchaseDto_Status],
  transactionType: [5, PurchaseDto_TransactionType],
  isPurchaseReviewed: [6, bool],
  deliveryLastType: [7, DeliveryDto_DeliveryLastType],
  inspectionResultType: [8, BuyingGetItemResult_InspectionResultType],
  isDeliveryFromVesk: [9, bool],
  isInspected: [10, bool],
  isNoBuyerCommission: [11, bool],
});
export type BuyingGetItemResult_Item = RecordOf<typeof BuyingGetItemResult_Item>;

/**
 * Besides the page of items, the result has room for the request schema itself under params, so
 * the criteria can travel with the answer. A change to the request's fields therefore changes this
 * response too.
 */
export const BuyingSearchBuyingItemsResult = message("BuyingSearchBuyingItemsResult", {
  items: [1, repeated(BuyingGetItemResult_Item)],
  totalCount: [200, string],
  nextToken: [201, StringValue],
  params: [202, BuyingSearchBuyingItemsRequest],
});
export type BuyingSearchBuyingItemsResult = RecordOf<typeof BuyingSearchBuyingItemsResult>;

export const BuyingGetItemRequest = message("BuyingGetItemRequest", {
  purchaseId: [1, string],
});
export type BuyingGetItemRequest = RecordOf<typeof BuyingGetItemRequest>;

export const BuyingGetItemResult = message("BuyingGetItemResult", {
  item: [1, BuyingGetItemResult_Item],
});
export type BuyingGetItemResult = RecordOf<typeof BuyingGetItemResult>;

/**
 * Shares the status enumeration with the search request, but the list is field 1 here and field 2
 * there, so encoded bytes of one cannot be read as the other.
 */
export const BuyingCountBuyingItemsRequest = message("BuyingCountBuyingItemsRequest", {
  purchaseStatuses: [1, repeated(BuyingSearchBuyingItemsRequest_PurchaseStatusIn)],
});
export type BuyingCountBuyingItemsRequest = RecordOf<typeof BuyingCountBuyingItemsRequest>;

/**
 * The count is a string, as in the search result. Convert it before comparing or adding: as text,
 * "9" sorts after "10".
 */
export const BuyingCountBuyingItemsResult = message("BuyingCountBuyingItemsResult", {
  totalCount: [200, string],
});
export type BuyingCountBuyingItemsResult = RecordOf<typeof BuyingCountBuyingItemsResult>;

/**
 * Only buyerId is wrapped, so a request without a buyer can be told from one with an empty id.
 */
export const BuyingOperationsInspectionReportRequest = message("BuyingOperationsInspectionReportRequest", {
  itemId: [1, string],
  buyerId: [2, StringValue],
});
export type BuyingOperationsInspectionReportRequest = RecordOf<typeof BuyingOperationsInspectionReportRequest>;

export const BuyingOperationsInspectionReportResult_InspectionImageDto = message(
  "BuyingOperationsInspectionReportResult_InspectionImageDto",
  {
    url: [1, string],
  },
);
export type BuyingOperationsInspectionReportResult_InspectionImageDto = RecordOf<
  typeof BuyingOperationsInspectionReportResult_InspectionImageDto
>;

/**
 * Tells a reader how to interpret the value of a ProductInfo, which is declared as a string
 * whatever the type. With NUMBER, for example, the value is still text and needs parsing.
 */
export const BuyingOperationsInspectionReportResult_ValueType = enumeration({ STRING: 0, NUMBER: 1, DATE: 2 });
export type BuyingOperationsInspectionReportResult_ValueType = ValueOf<
  typeof BuyingOperationsInspectionReportResult_ValueType
>;
export const [
  buyingOperationsInspectionReportResult_ValueTypeFromJSON,
  buyingOperationsInspectionReportResult_ValueTypeToJSON,
] = converters(BuyingOperationsInspectionReportResult_ValueType);

export const BuyingOperationsInspectionReportResult_ProductInfo = message(
  "BuyingOperationsInspectionReportResult_ProductInfo",
  {
    title: [1, string],
    value: [2, string],
    type: [100, BuyingOperationsInspectionReportResult_ValueType],
  },
);
export type BuyingOperationsInspectionReportResult_ProductInfo = RecordOf<
  typeof BuyingOperationsInspectionReportResult_ProductInfo
>;

/**
 * The wrapped label and message can be absent, whereas title and createdAt use plain kinds.
 */
export const BuyingOperationsInspectionReportResult_Inspection = message(
  "BuyingOperationsInspectionReportResult_Inspection",
  {
    title: [1, string],
    createdAt: [2, uint64],
    label: [3, StringValue],
    message: [4, StringValue],
  },
);
export type BuyingOperationsInspectionReportResult_Inspection = RecordOf<
  typeof BuyingOperationsInspectionReportResult_Inspection
>;

/**
 * Describes the stage of an inspection and is distinct from the GENUINE or FAKE verdict
 * enumerations above; the numbers overlap, so 1 is ENTERED here and GENUINE there.
 */
export const BuyingOperationsInspectionReportResult_InspectionResultStatus = enumeration({
  DRAFT: 0,
  ENTERED: 1,
  FIRST_INSPECTION: 2,
  SECOND_INSPECTION: 3,
  TOTAL_INSPECTION: 4,
});
export type BuyingOperationsInspectionReportResult_InspectionResultStatus = ValueOf<
  typeof BuyingOperationsInspectionReportResult_InspectionResultStatus
>;
export const [
  buyingOperationsInspectionReportResult_InspectionResultStatusFromJSON,
  buyingOperationsInspectionReportResult_InspectionResultStatusToJSON,
] = converters(BuyingOperationsInspectionReportResult_InspectionResultStatus);

export const BuyingOperationsInspectionReportResult_InspectionResult = message(
  "BuyingOperationsInspectionReportResult_InspectionResult",
  {
    title: [1, string],
    inspections: [2, repeated(BuyingOperationsInspectionReportResult_Inspection)],
    status: [99, BuyingOperationsInspectionReportResult_InspectionResultStatus],
    elapsedTime: [100, uint64],
  },
);
export type BuyingOperationsInspectionReportResult_InspectionResult = RecordOf<
  typeof BuyingOperationsInspectionReportResult_InspectionResult
>;

/**
 * Groups pictures under a category; the report holds a list of these groups, so reaching a picture
 * takes two nested loops.
 */
export const BuyingOperationsInspectionReportResult_InspectionImage = message(
  "BuyingOperationsInspectionReportResult_InspectionImage",
  {
    category: [1, string],
    images: [2, repeated(BuyingOperationsInspectionReportResult_InspectionImageDto)],
  },
);
export type BuyingOperationsInspectionReportResult_InspectionImage = RecordOf<
  typeof BuyingOperationsInspectionReportResult_InspectionImage
>;

/**
 * Brings the report parts together. Its own status is an ItemDto_Status, while the inspection
 * stage is found one level down, in inspectionResult.status.
 */
export const BuyingOperationsInspectionReportResult = message("BuyingOperationsInspectionReportResult", {
  thumbnail: [1, BuyingOperationsInspectionReportResult_InspectionImageDto],
  productInfos: [2, repeated(BuyingOperationsInspectionReportResult_ProductInfo)],
  inspectionResult: [3, BuyingOperationsInspectionReportResult_InspectionResult],
  inspectionImages: [4, repeated(BuyingOperationsInspectionReportResult_InspectionImage)],
  staffId: [5, string],
  status: [6, ItemDto_Status],
  isBuyer: [7, bool],
});
export type BuyingOperationsInspectionReportResult = RecordOf<typeof BuyingOperationsInspectionReportResult>;

export const BuyingListAvailableCouponsRequest = message("BuyingListAvailableCouponsRequest", {
  purchaseId: [1, string],
});
export type BuyingListAvailableCouponsRequest = RecordOf<typeof BuyingListAvailableCouponsRequest>;

export const BuyingListAvailableCouponsResult = message("BuyingListAvailableCouponsResult", {
  userCoupons: [1, repeated(UserCouponDto)],
});
export type BuyingListAvailableCouponsResult = RecordOf<typeof BuyingListAvailableCouponsResult>;
