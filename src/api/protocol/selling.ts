/*
 * Defines the request and result messages for selling: item details, searching and counting a
 * seller's items, external listings, recommendations, coupons and seller profiles. Requests mostly
 * carry ids or filters, and results wrap shared records such as items, users and external items,
 * adding facts about the purchase or seller around them. The search and count requests share their
 * filter enumerations, and the search result reuses the entry type of the single-item result.
 * Nested descriptors are declared before the messages that hold them, because each is read as soon
 * as the outer one is built.
 */
import { message, type RecordOf, repeated } from "@/api/gateway/codec";
import { converters, enumeration, type ValueOf } from "@/api/gateway/enumeration";
import { bool, int32, string, uint32, uint64 } from "@/api/gateway/kinds";
import { BannerDto } from "./records/banner";
import { LineupDto } from "./records/catalogue";
import { UserCouponDto } from "./records/coupon";
import { ExternalItemDto } from "./records/externalItem";
import { ItemDto } from "./records/item";
import {
  DeliveryDto_DeliveryLastType,
  PurchaseDto_CloseReason,
  PurchaseDto_Status,
  PurchaseDto_TransactionType,
  WarehouseDto,
} from "./records/purchase";
import { UserDto } from "./records/user";
import { StringValue, UInt32Value, UInt64Value } from "./records/values";

export const protobufPackage = "com.tarvelon.vesk.protocol.external.selling";

/**
 * itemId is bare and purchaseId is wrapped, so the same request works for an item with or without
 * a purchase attached.
 */
export const SellingGetItemDetailRequest = message("SellingGetItemDetailRequest", {
  itemId: [1, string],
  purchaseId: [2, StringValue],
});
export type SellingGetItemDetailRequest = RecordOf<typeof SellingGetItemDetailRequest>;

/**
 * UNKNOWN holds 0, so a result that omits the button type does not ask for any particular button.
 */
export const SellingGetItemDetailResult_FloatingButtonType = enumeration({
  UNKNOWN: 0,
  CONFIRMED: 1,
  SHARED_ORADEL: 2,
  BUYER_INFORMATION: 3,
  SELLER_INFORMATION: 4,
  CANCELED: 5,
  BUY: 6,
  EXTERNAL_ITEM: 7,
});
export type SellingGetItemDetailResult_FloatingButtonType = ValueOf<
  typeof SellingGetItemDetailResult_FloatingButtonType
>;
export const [
  sellingGetItemDetailResult_FloatingButtonTypeFromJSON,
  sellingGetItemDetailResult_FloatingButtonTypeToJSON,
] = converters(SellingGetItemDetailResult_FloatingButtonType);

/**
 * whenPurchasePriceAmount is the one bare field, so 0 and missing look the same. ItemDto has a
 * field of the same name as a PriceDto, with a currency and a double; this one is an unsigned
 * whole number and cannot hold a fraction.
 */
export const SellingGetItemDetailResult_ItemInformationDescription = message(
  "SellingGetItemDetailResult_ItemInformationDescription",
  {
    whenToGetIt: [1, StringValue],
    whereToGetIt: [2, StringValue],
    whenPurchasePriceAmount: [3, uint32],
    locationDescription: [4, StringValue],
    description: [5, StringValue],
  },
);
export type SellingGetItemDetailResult_ItemInformationDescription = RecordOf<
  typeof SellingGetItemDetailResult_ItemInformationDescription
>;

/**
 * freeInstallments is a list of whole numbers, so one card can offer several terms, and an empty
 * list means none were given.
 */
export const SellingGetItemDetailResult_FreeInstallmentCard = message(
  "SellingGetItemDetailResult_FreeInstallmentCard",
  {
    cardName: [1, string],
    freeInstallments: [2, repeated(int32)],
    koreanName: [3, string],
    label: [4, string],
  },
);
export type SellingGetItemDetailResult_FreeInstallmentCard = RecordOf<
  typeof SellingGetItemDetailResult_FreeInstallmentCard
>;

/**
 * The two month limits apply to the list as a whole, beside the terms of each card. The schema
 * does not check that they agree with the cards, so a change to cardList should update them too.
 */
export const SellingGetItemDetailResult_FreeInstallmentCardList = message(
  "SellingGetItemDetailResult_FreeInstallmentCardList",
  {
    maximumInstallmentMonth: [1, uint64],
    maximumFreeInstallmentMonth: [2, uint64],
    cardList: [3, repeated(SellingGetItemDetailResult_FreeInstallmentCard)],
  },
);
export type SellingGetItemDetailResult_FreeInstallmentCardList = RecordOf<
  typeof SellingGetItemDetailResult_FreeInstallmentCardList
>;

/**
 * Numbering starts at 2. Each field is wrapped, so a benefit can be given as a percentage, as an
 * amount, as both or as neither, and a reader has to test which are present instead of comparing
 * with 0.
 */
export const SellingGetItemDetailResult_ItemBenefit = message("SellingGetItemDetailResult_ItemBenefit", {
  description: [2, StringValue],
  percentage: [3, UInt32Value],
  priceKrwAmount: [4, UInt64Value],
  remainingPeriod: [5, UInt64Value],
});
export type SellingGetItemDetailResult_ItemBenefit = RecordOf<typeof SellingGetItemDetailResult_ItemBenefit>;

/**
 * Wraps an item with what a detail page needs around it: the seller and their counts, the
 * purchase, delivery text and payment offers. The five benefit fields share one type, so only the
 * field number tells them apart, and assigning to the wrong key would still type-check. Number 16
 * has no field. hasVirtualBankAccountNumber reports just whether a number exists, so the number
 * itself is not sent here.
 */
export const SellingGetItemDetailResult_Item = message("SellingGetItemDetailResult_Item", {
  item: [1, ItemDto],
  seller: [2, UserDto],
  sellerDisplayedItemCount: [3, uint64],
  sellerSoldItemCount: [4, uint64],
  unpurchasableReason: [5, StringValue],
  imageLabelHtml: [6, StringValue],
  floatingButtonType: [7, SellingGetItemDetailResult_FloatingButtonType],
  deliveryDescription: [8, string],
  isDeleted: [9, bool],
  warehouse: [10, WarehouseDto],
  purchaseId: [11, StringValue],
  itemLabel: [12, StringValue],
  itemInformationDescription: [13, SellingGetItemDetailResult_ItemInformationDescription],
  freeInstallmentCardList: [14, SellingGetItemDetailResult_FreeInstallmentCardList],
  willBeEarnedVeskPointAmountByVirtualBankPayment: [15, uint64],
  middleBanner: [17, BannerDto],
  hasVirtualBankAccountNumber: [18, bool],
  buyerId: [19, StringValue],
  inspectionPriceHtml: [20, string],
  lineup: [21, LineupDto],
  virtualBankItemBenefit: [22, SellingGetItemDetailResult_ItemBenefit],
  firstPurchaseCommissionBenefit: [23, SellingGetItemDetailResult_ItemBenefit],
  firstPurchaseCommissionRemainingPeriodBenefit: [24, SellingGetItemDetailResult_ItemBenefit],
  cardPromotionBenefit: [25, SellingGetItemDetailResult_ItemBenefit],
  signUpBenefit: [26, SellingGetItemDetailResult_ItemBenefit],
  maxCouponDiscountPriceAmount: [27, StringValue],
});
export type SellingGetItemDetailResult_Item = RecordOf<typeof SellingGetItemDetailResult_Item>;

/**
 * The nesting is two deep: result.item is the detail wrapper, and result.item.item is the plain
 * ItemDto.
 */
export const SellingGetItemDetailResult = message("SellingGetItemDetailResult", {
  item: [1, SellingGetItemDetailResult_Item],
});
export type SellingGetItemDetailResult = RecordOf<typeof SellingGetItemDetailResult>;

/**
 * These filter values are not PurchaseDto_Status numbers. PURCHASE_PAID is 0 here while PAID is 3
 * there, and 3 has no member here because the values jump from 2 to 4. Convert by name when
 * building a filter from a purchase.
 */
export const SellingSearchSellingItemsRequest_PurchaseStatusIn = enumeration({
  PURCHASE_PAID: 0,
  PURCHASE_ON_DELIVERY: 1,
  PURCHASE_SOLD: 2,
  PURCHASE_CLOSED: 4,
});
export type SellingSearchSellingItemsRequest_PurchaseStatusIn = ValueOf<
  typeof SellingSearchSellingItemsRequest_PurchaseStatusIn
>;
export const [
  sellingSearchSellingItemsRequest_PurchaseStatusInFromJSON,
  sellingSearchSellingItemsRequest_PurchaseStatusInToJSON,
] = converters(SellingSearchSellingItemsRequest_PurchaseStatusIn);

/**
 * ITEM_PUBLISHED and ItemDto_Status.PUBLISHED are both 2, but the match does not extend further:
 * ITEM_PAID is 0, which is DRAFT there, and ITEM_SOLD is 1, which is REJECTED there.
 */
export const SellingSearchSellingItemsRequest_ItemStatusIn = enumeration({
  ITEM_PAID: 0,
  ITEM_SOLD: 1,
  ITEM_PUBLISHED: 2,
});
export type SellingSearchSellingItemsRequest_ItemStatusIn = ValueOf<
  typeof SellingSearchSellingItemsRequest_ItemStatusIn
>;
export const [
  sellingSearchSellingItemsRequest_ItemStatusInFromJSON,
  sellingSearchSellingItemsRequest_ItemStatusInToJSON,
] = converters(SellingSearchSellingItemsRequest_ItemStatusIn);

/**
 * PAID_AT names a sort key, while DESC and ASC name directions, yet one field holds them all, so a
 * request cannot combine PAID_AT with a direction. PAID_AT is also the default, being 0.
 */
export const SellingSearchSellingItemsRequest_OrderType = enumeration({ PAID_AT: 0, DESC: 1, ASC: 2, RANDOM: 3 });
export type SellingSearchSellingItemsRequest_OrderType = ValueOf<typeof SellingSearchSellingItemsRequest_OrderType>;
export const [sellingSearchSellingItemsRequest_OrderTypeFromJSON, sellingSearchSellingItemsRequest_OrderTypeToJSON] =
  converters(SellingSearchSellingItemsRequest_OrderType);

/**
 * Item and purchase filters are separate lists, and both may be filled at once. query is a bare
 * string, so no query and an empty one are the same request. Number 1 is not used, which leaves
 * purchaseStatuses at 2.
 */
export const SellingSearchSellingItemsRequest = message("SellingSearchSellingItemsRequest", {
  purchaseStatuses: [2, repeated(SellingSearchSellingItemsRequest_PurchaseStatusIn)],
  itemStatuses: [3, repeated(SellingSearchSellingItemsRequest_ItemStatusIn)],
  query: [101, string],
  orderType: [102, SellingSearchSellingItemsRequest_OrderType],
  nextToken: [201, StringValue],
});
export type SellingSearchSellingItemsRequest = RecordOf<typeof SellingSearchSellingItemsRequest>;

/**
 * Has the same members and numbers as SellingGetItemResult_InspectionResultType, but the entries
 * returned by a search use that other enumeration. A new outcome must be added to both to keep
 * them equal.
 */
export const SellingSearchSellingItemsResult_InspectionResultType = enumeration({
  UNKNOWN: 0,
  GENUINE: 1,
  FAKE: 2,
  WITHHOLD: 3,
  UNJUDGEMENTABLE: 4,
});
export type SellingSearchSellingItemsResult_InspectionResultType = ValueOf<
  typeof SellingSearchSellingItemsResult_InspectionResultType
>;
export const [
  sellingSearchSellingItemsResult_InspectionResultTypeFromJSON,
  sellingSearchSellingItemsResult_InspectionResultTypeToJSON,
] = converters(SellingSearchSellingItemsResult_InspectionResultType);

/**
 * UNKNOWN at 0 covers an omitted result, and is distinct from WITHHOLD and UNJUDGEMENTABLE, which
 * are explicit outcomes.
 */
export const SellingGetItemResult_InspectionResultType = enumeration({
  UNKNOWN: 0,
  GENUINE: 1,
  FAKE: 2,
  WITHHOLD: 3,
  UNJUDGEMENTABLE: 4,
});
export type SellingGetItemResult_InspectionResultType = ValueOf<typeof SellingGetItemResult_InspectionResultType>;
export const [sellingGetItemResult_InspectionResultTypeFromJSON, sellingGetItemResult_InspectionResultTypeToJSON] =
  converters(SellingGetItemResult_InspectionResultType);

/**
 * One entry joins an item with the state of its purchase. The purchase enums are bare, so when
 * they are omitted they read as NEGOTIATING, DELIVERY and PENDING, which look like real states.
 * purchaseId is wrapped, so its absence can still be detected. The last three flags repeat fields
 * that ItemDto also has, and the schema does not keep the copies equal.
 */
export const SellingGetItemResult_Item = message("SellingGetItemResult_Item", {
  item: [1, ItemDto],
  seller: [2, UserDto],
  purchaseId: [3, StringValue],
  closeReason: [4, PurchaseDto_CloseReason],
  purchaseStatus: [5, PurchaseDto_Status],
  transactionType: [6, PurchaseDto_TransactionType],
  deliveryLastType: [7, DeliveryDto_DeliveryLastType],
  inspectionResultType: [8, SellingGetItemResult_InspectionResultType],
  isDeliveryFromVesk: [9, bool],
  isInspected: [10, bool],
  isNoBuyerCommission: [11, bool],
});
export type SellingGetItemResult_Item = RecordOf<typeof SellingGetItemResult_Item>;

/**
 * totalCount is a string, unlike the uint64 count of SearchItemResult, so it must be parsed before
 * arithmetic. params returns a request record with the page, and nextToken is what the following
 * request would carry.
 */
export const SellingSearchSellingItemsResult = message("SellingSearchSellingItemsResult", {
  items: [1, repeated(SellingGetItemResult_Item)],
  totalCount: [200, string],
  nextToken: [201, StringValue],
  params: [202, SellingSearchSellingItemsRequest],
});
export type SellingSearchSellingItemsResult = RecordOf<typeof SellingSearchSellingItemsResult>;

/**
 * Both ids are wrapped, so an entry can be looked up by purchase or by item. The schema accepts
 * neither or both, which leaves that choice to whoever handles the request.
 */
export const SellingGetItemRequest = message("SellingGetItemRequest", {
  purchaseId: [1, StringValue],
  itemId: [2, StringValue],
});
export type SellingGetItemRequest = RecordOf<typeof SellingGetItemRequest>;

export const SellingGetItemResult = message("SellingGetItemResult", {
  item: [1, SellingGetItemResult_Item],
});
export type SellingGetItemResult = RecordOf<typeof SellingGetItemResult>;

/**
 * The filters are the same as in the search request but one number lower: purchaseStatuses is 1
 * here and 2 there. Build this message from the named fields and do not reuse encoded search
 * bytes.
 */
export const SellingCountSellingItemsRequest = message("SellingCountSellingItemsRequest", {
  purchaseStatuses: [1, repeated(SellingSearchSellingItemsRequest_PurchaseStatusIn)],
  itemStatuses: [2, repeated(SellingSearchSellingItemsRequest_ItemStatusIn)],
});
export type SellingCountSellingItemsRequest = RecordOf<typeof SellingCountSellingItemsRequest>;

/**
 * Uses number 200 and a string, matching the total in the search result, so both can be parsed in
 * the same way.
 */
export const SellingCountSellingItemsResult = message("SellingCountSellingItemsResult", {
  totalCount: [200, string],
});
export type SellingCountSellingItemsResult = RecordOf<typeof SellingCountSellingItemsResult>;

/**
 * All three inputs are bare strings, so a caller that has no crawled contents cannot signal that
 * separately from sending empty contents.
 */
export const SellingGetExternalItemRequest = message("SellingGetExternalItemRequest", {
  externalItemId: [1, string],
  crawledOriginContents: [2, string],
  url: [3, string],
});
export type SellingGetExternalItemRequest = RecordOf<typeof SellingGetExternalItemRequest>;

export const SellingGetExternalItemResult = message("SellingGetExternalItemResult", {
  externalItem: [1, ExternalItemDto],
});
export type SellingGetExternalItemResult = RecordOf<typeof SellingGetExternalItemResult>;

/**
 * Has the same numbers and kinds as the get request, but the third key is crawledUrl instead of
 * url. Encoded bytes would be alike, while an object built for one lacks a key of the other.
 */
export const SellingUpsertExternalItemRequest = message("SellingUpsertExternalItemRequest", {
  externalItemId: [1, string],
  crawledOriginContents: [2, string],
  crawledUrl: [3, string],
});
export type SellingUpsertExternalItemRequest = RecordOf<typeof SellingUpsertExternalItemRequest>;

/**
 * success is bare, so an empty reply decodes as false and a failure needs no extra field; no
 * reason is carried either.
 */
export const SellingUpsertExternalItemResult = message("SellingUpsertExternalItemResult", {
  success: [1, bool],
});
export type SellingUpsertExternalItemResult = RecordOf<typeof SellingUpsertExternalItemResult>;

export const SellingGetNaverCafeArticleRequest = message("SellingGetNaverCafeArticleRequest", {
  externalItemId: [1, string],
});
export type SellingGetNaverCafeArticleRequest = RecordOf<typeof SellingGetNaverCafeArticleRequest>;

export const SellingGetNaverCafeArticleResult = message("SellingGetNaverCafeArticleResult", {
  url: [1, string],
});
export type SellingGetNaverCafeArticleResult = RecordOf<typeof SellingGetNaverCafeArticleResult>;

export const SellingViewCountExternalItemRequest = message("SellingViewCountExternalItemRequest", {
  externalItemId: [1, string],
});
export type SellingViewCountExternalItemRequest = RecordOf<typeof SellingViewCountExternalItemRequest>;

/**
 * Returns a count, not just an acknowledgement, so a caller can refresh its display without
 * fetching the item again.
 */
export const SellingViewCountExternalItemResult = message("SellingViewCountExternalItemResult", {
  viewCount: [1, uint64],
});
export type SellingViewCountExternalItemResult = RecordOf<typeof SellingViewCountExternalItemResult>;

/**
 * PRODUCT_RECOMMEND is 0 and so applies when a request leaves its type out.
 */
export const RecommendType = enumeration({ PRODUCT_RECOMMEND: 0, SELLER_RECOMMEND: 1, CATEGORY_RECOMMEND: 2 });
export type RecommendType = ValueOf<typeof RecommendType>;
export const [recommendTypeFromJSON, recommendTypeToJSON] = converters(RecommendType);

export const SellingListRecommendItemsRequest = message("SellingListRecommendItemsRequest", {
  itemId: [1, string],
  type: [2, RecommendType],
});
export type SellingListRecommendItemsRequest = RecordOf<typeof SellingListRecommendItemsRequest>;

/**
 * recommendType is repeated on each list, so a reader can tell the lists apart without relying on
 * their order or on title, which is display text.
 */
export const SellingListRecommendItemsResult_RecommendationList = message(
  "SellingListRecommendItemsResult_RecommendationList",
  {
    title: [1, string],
    items: [2, repeated(ItemDto)],
    recommendType: [3, RecommendType],
    isEnableButton: [4, bool],
  },
);
export type SellingListRecommendItemsResult_RecommendationList = RecordOf<
  typeof SellingListRecommendItemsResult_RecommendationList
>;

/**
 * Despite its singular name, recommendationList is an array of lists, each with its own items, so
 * reading them takes two loops.
 */
export const SellingListRecommendItemsResult = message("SellingListRecommendItemsResult", {
  recommendationList: [1, repeated(SellingListRecommendItemsResult_RecommendationList)],
});
export type SellingListRecommendItemsResult = RecordOf<typeof SellingListRecommendItemsResult>;

export const SellingListAvailableCouponsRequest = message("SellingListAvailableCouponsRequest", {
  itemId: [1, string],
});
export type SellingListAvailableCouponsRequest = RecordOf<typeof SellingListAvailableCouponsRequest>;

/**
 * An item with no usable coupons gives an empty list, which protobuf encodes the same way as
 * leaving the field out.
 */
export const SellingListAvailableCouponsResult = message("SellingListAvailableCouponsResult", {
  userCoupons: [1, repeated(UserCouponDto)],
});
export type SellingListAvailableCouponsResult = RecordOf<typeof SellingListAvailableCouponsResult>;

export const SellingGetSellerRequest = message("SellingGetSellerRequest", {
  sellerId: [1, string],
});
export type SellingGetSellerRequest = RecordOf<typeof SellingGetSellerRequest>;

/**
 * Counts sit beside the user record because UserDto has no such fields. They are bare, so a seller
 * with nothing sold and a missing count both read as 0.
 */
export const SellingGetSellerResult_Seller = message("SellingGetSellerResult_Seller", {
  seller: [1, UserDto],
  displayedItemCount: [2, uint64],
  soldItemCount: [3, uint64],
});
export type SellingGetSellerResult_Seller = RecordOf<typeof SellingGetSellerResult_Seller>;

/**
 * As with item details, the name repeats on the way down: result.seller.seller is the UserDto, and
 * the counts are one level above it.
 */
export const SellingGetSellerResult = message("SellingGetSellerResult", {
  seller: [1, SellingGetSellerResult_Seller],
});
export type SellingGetSellerResult = RecordOf<typeof SellingGetSellerResult>;
