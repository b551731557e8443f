import { itemDto_ConditionToJSON, itemDto_TransactionTypeToJSON } from "@/api/protocol/records/item";
import { type SearchItemParams, SearchItemParams_ItemStatus } from "@/api/protocol/records/itemSearch";
import type { PriceDto } from "@/api/protocol/records/price";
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
  const { price, order, conditions } = state.filterSlice.data.search ?? {};
  const { categories } = state.searchCategoryListSlice.data;
  const { designers } = state.designerListSlice.data.designerList;
  return {
    keyword: params.queries[0] ?? "",
    category: categories.find(({ id }) => id === params.categoryIds[0])?.nameForKorean || "모두보기",
    designer: designers
      .filter(({ id }) => params.designerIds.includes(id))
      .map(({ name }) => name)
      .join(","),
    condition: conditions?.buttonTitle,
    price_min: price?.selectedMinPriceAmount?.amount,
    price_max: price?.selectedMaxPriceAmount?.amount,
    order: order?.buttonTitle,
    searched_item_count: state.searchItemListSlice.data.itemTotalCount,
    show_sold: params.statuses.includes(SearchItemParams_ItemStatus.SOLD),
  };
}
