import { itemDto_ConditionToJSON, itemDto_TransactionTypeToJSON } from "@/api/protocol/records/item";
import { type SearchItemParams, SearchItemParams_ItemStatus } from "@/api/protocol/records/itemSearch";
import type { PriceDto } from "@/api/protocol/records/price";
import { searchFilterProperties } from "@/features/filters/searchFilterProperties";
import type { RootState } from "@/state/store";
import { transCommaNumber } from "@/ui/format/number";

const formatPrice = (price?: PriceDto) => (price?.amount === undefined ? undefined : transCommaNumber(price.amount));

/** Event properties of a search, without order and category, whose changes are not logged as a new search. */
export function searchProperties(params: SearchItemParams) {
  return {
    queries: params.queries[0] ?? "",
    designerIds: params.designerIds,
    conditions: params.conditions.map(itemDto_ConditionToJSON),
    maxPriceAmount: formatPrice(params.maxPriceAmount),
    minPriceAmount: formatPrice(params.minPriceAmount),
    transactionTypes: params.transactionTypes.map(itemDto_TransactionTypeToJSON),
  };
}

/** `items` maps each position (from 1) to its item id and each item id to its position. */
export function foundItemsProperties(ids: readonly string[]) {
  const positions = ids.flatMap((id, index) => [
    [index + 1, id],
    [id, index + 1],
  ]);
  return { items: Object.fromEntries(positions), itemList: ids.map((id, index) => ({ index: index + 1, id })) };
}

/** Properties of the events for a view of the results. */
export function resultsProperties(state: RootState) {
  const { params } = state.searchItemListRequestSlice;
  return {
    keyword: params.queries[0] ?? "",
    ...searchFilterProperties(state, params, state.filterSlice.data.search),
    searched_item_count: state.searchItemListSlice.data.itemTotalCount,
    show_sold: params.statuses.includes(SearchItemParams_ItemStatus.SOLD),
  };
}
