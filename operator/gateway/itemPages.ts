/*
 * Turns the protocol's search parameters into one page of items for the viewer. The parameters are
 * first translated into a query in the world's terms. The search type then decides where the items
 * come from and whether they are sorted, and items of blocked sellers are removed before the page
 * is cut. The whole list is built again for every request, and the token only selects a part of
 * it.
 */
import type { PartOf } from "@/api/gateway/codec";
import { type AnyEnumeration, type NameOf, toEnumName } from "@/api/gateway/enumeration";
import { ItemDto_Condition, ItemDto_TransactionType } from "@/api/protocol/records/item";
import {
  type SearchItemParams,
  SearchItemParams_ItemStatus,
  SearchItemParams_OrderType,
  SearchItemParams_SearchType,
  type SearchItemResult,
} from "@/api/protocol/records/itemSearch";
import { findItems, type ItemQuery, recentlyViewed, recommendItems, sortItems } from "../world/itemSearch";
import type { Item, ItemStatus } from "../world/items";
import type { GatewayContext } from "./context";
import { pageFor } from "./paging";
import { itemRecord } from "./records/items";

const DEFAULT_PAGE_SIZE = 48;

/**
 * One requested status can stand for several of an item: SOLD also finds SOLD_EXTERNAL. An
 * unrecognized status adds nothing to the query.
 */
const STATUSES: Record<NameOf<typeof SearchItemParams_ItemStatus>, readonly ItemStatus[]> = {
  PUBLISHED: ["PUBLISHED"],
  CONCLUDED: ["CONCLUDED"],
  PAID: ["PAID"],
  SOLD: ["SOLD", "SOLD_EXTERNAL"],
  UNRECOGNIZED: [],
};

function namesOf<E extends AnyEnumeration>(table: E, values: readonly number[]) {
  // Numbers unknown to the enumeration are dropped, so the world's functions receive only names
  // they know.
  return values
    .map((value) => toEnumName(table, value))
    .filter((name): name is Exclude<NameOf<E>, "UNRECOGNIZED"> => name !== "UNRECOGNIZED");
}

function queryOf(params: SearchItemParams): ItemQuery {
  // The entries after the spread replace the numeric lists of the same name with names. A maximum
  // price of 0 passes through unchanged, and the search has to read it as no upper bound.
  return {
    ...params,
    keywords: params.queries,
    conditions: namesOf(ItemDto_Condition, params.conditions),
    transactionTypes: namesOf(ItemDto_TransactionType, params.transactionTypes),
    statuses: params.statuses.flatMap((status) => STATUSES[toEnumName(SearchItemParams_ItemStatus, status)]),
    minPrice: params.minPriceAmount?.amount,
    maxPrice: params.maxPriceAmount?.amount,
  };
}

function itemsFor(params: SearchItemParams, { world, visitor }: GatewayContext): Item[] {
  const query = queryOf(params);
  // Returns before the sorting below, which would destroy the order of viewing.
  if (params.searchType === SearchItemParams_SearchType.RECENTLY_VIEWED) return recentlyViewed(world, visitor, query);

  const isRecommendation = params.searchType === SearchItemParams_SearchType.RECOMMENDED_ITEM;
  const items = isRecommendation ? recommendItems(world, query) : findItems(world, query);
  const order = toEnumName(SearchItemParams_OrderType, params.orderType);
  // An unknown order falls back to ENTRUST, while the requested direction still applies.
  return sortItems(items, order === "UNRECOGNIZED" ? "ENTRUST" : order, params.orderDesc);
}

/** Returns one page of items, with the query to request the next one. */
export function itemPage(params: SearchItemParams, context: GatewayContext): PartOf<SearchItemResult> {
  const blocked = context.visitor?.bannedUserIds;
  // Filtering comes before paging, so that pages stay full and the total is right: of 50 items
  // with 3 from blocked sellers, 47 are counted and fit one page of 48. For a visitor blocked is
  // undefined and every item stays.
  const items = itemsFor(params, context).filter(({ sellerId }) => !blocked?.has(sellerId));
  // A limit of 0 also gets the default size, because || treats it like a missing one.
  const { entries, nextToken } = pageFor(params, items, params.limit?.value || DEFAULT_PAGE_SIZE);
  return {
    params,
    items: entries.map((item) => itemRecord(item, context)),
    itemTotalCount: items.length,
    nextToken,
  };
}
