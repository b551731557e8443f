/*
 * Defines the filters, ordering and paging of an item search, and the record that answers it. A
 * result returns its items and total along with a params record, so a reader can tell which search
 * produced the page. Condition and transaction filters reuse the item enumerations, but the status
 * filter has its own numbering. Paging relies on a token rather than a page number.
 */
import { message, type RecordOf, repeated } from "@/api/gateway/codec";
import { converters, enumeration, type ValueOf } from "@/api/gateway/enumeration";
import { bool, string, uint64 } from "@/api/gateway/kinds";
import { ItemDto, ItemDto_Condition, ItemDto_TransactionType } from "./item";
import { PriceDto } from "./price";
import { StringValue, UInt32Value } from "./values";

export const protobufPackage = "com.tarvelon.vesk.protocol.external";

/**
 * A searchable subset of item states with its own numbers. PAID is 2 here but 4 in ItemDto_Status,
 * where 2 means PUBLISHED, so an item's status must be translated by name before it is used as a
 * filter.
 */
export const SearchItemParams_ItemStatus = enumeration({ PUBLISHED: 0, CONCLUDED: 1, PAID: 2, SOLD: 3 });
export type SearchItemParams_ItemStatus = ValueOf<typeof SearchItemParams_ItemStatus>;
export const [searchItemParams_ItemStatusFromJSON, searchItemParams_ItemStatusToJSON] =
  converters(SearchItemParams_ItemStatus);

export const SearchItemParams_SearchType = enumeration({ DEFAULT: 0, RECOMMENDED_ITEM: 1, RECENTLY_VIEWED: 2 });
export type SearchItemParams_SearchType = ValueOf<typeof SearchItemParams_SearchType>;
export const [searchItemParams_SearchTypeFromJSON, searchItemParams_SearchTypeToJSON] =
  converters(SearchItemParams_SearchType);

export const SearchItemParams_OrderType = enumeration({
  ENTRUST: 0,
  CREATED_AT: 1,
  PRICE_AMOUNT: 2,
  FOLLOW_COUNT: 3,
  VIEW_COUNT: 4,
  ACCURACY: 5,
  DISCOUNT_PERCENTAGE: 6,
  RANDOM: 7,
  AWS_PERSONALIZE: 8,
});
export type SearchItemParams_OrderType = ValueOf<typeof SearchItemParams_OrderType>;
export const [searchItemParams_OrderTypeFromJSON, searchItemParams_OrderTypeToJSON] =
  converters(SearchItemParams_OrderType);

/**
 * For the repeated filters, protobuf encodes an empty list and a missing one alike. limit is
 * wrapped, so an unset limit differs from a limit of 0. nextToken is number 200 here and 201 in
 * the result, so the two records cannot share a field table.
 */
export const SearchItemParams = message("SearchItemParams", {
  queries: [1, repeated(string)],
  conditions: [2, repeated(ItemDto_Condition)],
  minPriceAmount: [3, PriceDto],
  maxPriceAmount: [4, PriceDto],
  transactionTypes: [5, repeated(ItemDto_TransactionType)],
  statuses: [6, repeated(SearchItemParams_ItemStatus)],
  itemGroupId: [50, StringValue],
  lineupIds: [51, repeated(string)],
  lineupGroupIds: [52, repeated(string)],
  categoryIds: [53, repeated(string)],
  designerIds: [54, repeated(string)],
  productIds: [55, repeated(string)],
  itemIds: [56, repeated(string)],
  adminBlockId: [57, StringValue],
  excludeItemIds: [58, repeated(string)],
  searchType: [59, SearchItemParams_SearchType],
  sellerIds: [60, repeated(string)],
  orderType: [100, SearchItemParams_OrderType],
  orderDesc: [101, bool],
  limit: [102, UInt32Value],
  nextToken: [200, StringValue],
});
export type SearchItemParams = RecordOf<typeof SearchItemParams>;

export const SearchItemResult = message("SearchItemResult", {
  params: [1, SearchItemParams],
  items: [2, repeated(ItemDto)],
  itemTotalCount: [3, uint64],
  nextToken: [201, StringValue],
});
export type SearchItemResult = RecordOf<typeof SearchItemResult>;

/**
 * With no fields declared, this message encodes to zero bytes under protobuf rules.
 */
export const SearchPurchaseParams = message("SearchPurchaseParams", {});
export type SearchPurchaseParams = RecordOf<typeof SearchPurchaseParams>;

export const ListTokenDto_Type = enumeration({ PREV: 0, NEXT: 1 });
export type ListTokenDto_Type = ValueOf<typeof ListTokenDto_Type>;
export const [listTokenDto_TypeFromJSON, listTokenDto_TypeToJSON] = converters(ListTokenDto_Type);

/**
 * The direction travels beside the token. PREV is 0, the protobuf default, so an omitted type
 * reads as the previous page.
 */
export const ListTokenDto = message("ListTokenDto", {
  type: [1, ListTokenDto_Type],
  token: [2, string],
});
export type ListTokenDto = RecordOf<typeof ListTokenDto>;
