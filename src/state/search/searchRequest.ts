import {
  type SearchItemParams,
  SearchItemParams_OrderType,
  type SearchItemResult,
} from "@/api/protocol/records/itemSearch";
import type { closeFilter, FilterSections } from "@/state/slices/filter";
import { defaultSearchParams } from "./searchParams";

/** The search parameters that the filter sheets set. */
export type SearchFilter = Pick<
  SearchItemParams,
  "conditions" | "designerIds" | "orderType" | "orderDesc" | "minPriceAmount" | "maxPriceAmount" | "transactionTypes"
>;

export const defaultSearchFilter: SearchFilter = {
  conditions: defaultSearchParams.conditions,
  designerIds: [],
  orderType: defaultSearchParams.orderType,
  orderDesc: defaultSearchParams.orderDesc,
  minPriceAmount: undefined,
  maxPriceAmount: undefined,
  transactionTypes: [],
};

/** Converts the sections of a filter sheet to search parameters. Missing sections are left out. */
export function toSearchFilter({ conditions, designers, order, price, transactionType }: FilterSections) {
  const filter: Partial<SearchFilter> = {};
  if (conditions) filter.conditions = conditions.selectedConditions;
  if (designers) filter.designerIds = designers.selectedDesignerIds;
  if (order) {
    const { selectedOrderType, selectedOrderDesc } = order;
    filter.orderType = selectedOrderType;
    // All orders except the price are descending by default. Without a direction, the price keeps the previous one.
    const isPrice = selectedOrderType === SearchItemParams_OrderType.PRICE_AMOUNT;
    if (!isPrice || selectedOrderDesc !== undefined) filter.orderDesc = selectedOrderDesc ?? true;
  }
  if (price?.selectedMaxPriceAmount) filter.maxPriceAmount = price.selectedMaxPriceAmount;
  if (price?.selectedMinPriceAmount) filter.minPriceAmount = price.selectedMinPriceAmount;
  if (transactionType) filter.transactionTypes = transactionType.selectedTransactionType;
  return filter;
}

/** Removes the token, so that the changed search starts at its first page. */
export function changeSearch(params: SearchItemParams, change: Partial<SearchItemParams>): SearchItemParams {
  return { ...params, nextToken: undefined, ...change };
}

type RequestState = { params: SearchItemParams };

/** Returns a reducer that applies the closed filter sheet to the search, if the sheet has the given filter type. */
export function createFilterReducer(filterType: string) {
  return (state: RequestState, { payload }: ReturnType<typeof closeFilter>) => {
    if (payload?.filterType !== filterType || !payload.data) return;
    state.params = changeSearch(state.params, toSearchFilter(payload.data));
  };
}

export function saveNextToken(state: RequestState, { payload }: { payload?: SearchItemResult }) {
  if (payload?.nextToken) state.params.nextToken = payload.nextToken;
}
