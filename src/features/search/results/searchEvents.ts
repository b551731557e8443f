import { itemDto_ConditionToJSON, itemDto_TransactionTypeToJSON } from "@/api/protocol/records/item";
import { type SearchItemParams, SearchItemParams_ItemStatus } from "@/api/protocol/records/itemSearch";
import type { PriceDto } from "@/api/protocol/records/price";
import { narrowingProperties } from "@/features/filters/narrowingProperties";
import type { RootState } from "@/state/store";
import { transCommaNumber } from "@/ui/format/number";

const written = (price?: PriceDto) => (price?.amount === undefined ? undefined : transCommaNumber(price.amount));

/** What makes a search another one to analytics: its order and its category do not. */
export function searchRecord(params: SearchItemParams) {
  return {
    queries: params.queries[0] ?? "",
    designerIds: params.designerIds,
    conditions: params.conditions.map(itemDto_ConditionToJSON),
    maxPriceAmount: written(params.maxPriceAmount),
    minPriceAmount: written(params.minPriceAmount),
    transactionTypes: params.transactionTypes.map(itemDto_TransactionTypeToJSON),
  };
}

/** The found items by their places, and the places by the items. */
export function foundItems(ids: readonly string[]) {
  const places = ids.flatMap((id, index) => [
    [index + 1, id],
    [id, index + 1],
  ]);
  return { items: Object.fromEntries(places), itemList: ids.map((id, index) => ({ index: index + 1, id })) };
}

/** What a look at the results tells. */
export function resultsProperties(state: RootState) {
  const { params } = state.searchItemListRequestSlice;
  return {
    keyword: params.queries[0] ?? "",
    ...narrowingProperties(state, params, state.filterSlice.data.search),
    searched_item_count: state.searchItemListSlice.data.itemTotalCount,
    show_sold: params.statuses.includes(SearchItemParams_ItemStatus.SOLD),
  };
}
