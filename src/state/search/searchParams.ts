import { ItemDto_Condition } from "@/api/protocol/records/item";
import {
  type SearchItemParams,
  SearchItemParams_ItemStatus,
  SearchItemParams_OrderType,
  SearchItemParams_SearchType,
} from "@/api/protocol/records/itemSearch";

export const PRODUCT_LIST_LIMIT = 48;

const { SS, S, A, B, V } = ItemDto_Condition;
const { PUBLISHED, CONCLUDED, PAID, SOLD } = SearchItemParams_ItemStatus;

/** The default parameters of an item search. Spread them and override what you need. */
export const defaultSearchParams: SearchItemParams = {
  queries: [],
  conditions: [SS, S, A, B, V],
  transactionTypes: [],
  statuses: [PUBLISHED, CONCLUDED],
  lineupIds: [],
  lineupGroupIds: [],
  categoryIds: [],
  designerIds: [],
  productIds: [],
  itemIds: [],
  excludeItemIds: [],
  sellerIds: [],
  searchType: SearchItemParams_SearchType.DEFAULT,
  orderType: SearchItemParams_OrderType.CREATED_AT,
  orderDesc: true,
  limit: { value: PRODUCT_LIST_LIMIT },
};

export function getDiscoverySearchShowAll({ showAll }: { showAll?: boolean }): Pick<SearchItemParams, "statuses"> {
  return { statuses: showAll ? [PUBLISHED, CONCLUDED, PAID, SOLD] : [PUBLISHED, CONCLUDED] };
}

export const defaultSearchShowAllParams: SearchItemParams = {
  ...defaultSearchParams,
  ...getDiscoverySearchShowAll({ showAll: true }),
  limit: { value: 21 },
};
