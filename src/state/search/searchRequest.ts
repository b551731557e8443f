import {
  type SearchItemParams,
  SearchItemParams_OrderType,
  type SearchItemResult,
} from "@/api/protocol/records/itemSearch";
import type { closeFilter, FilterSections } from "@/state/slices/filter";
import { defaultSearchParams } from "./searchParams";

/** The members of a search that the filter sheets set. */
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

/** What the sections of a filter sheet mean for a search. Sections that are not given set nothing. */
export function filterOf({ conditions, designers, order, price, transactionType }: FilterSections) {
  const filter: Partial<SearchFilter> = {};
  if (conditions) filter.conditions = conditions.selectedConditions;
  if (designers) filter.designerIds = designers.selectedDesignerIds;
  if (order) {
    const { selectedOrderType, selectedOrderDesc } = order;
    filter.orderType = selectedOrderType;
    // Only prices are also sorted upwards; without a direction they keep the one they had.
    const isPrice = selectedOrderType === SearchItemParams_OrderType.PRICE_AMOUNT;
    if (!isPrice || selectedOrderDesc !== undefined) filter.orderDesc = selectedOrderDesc ?? true;
  }
  if (price?.selectedMaxPriceAmount) filter.maxPriceAmount = price.selectedMaxPriceAmount;
  if (price?.selectedMinPriceAmount) filter.minPriceAmount = price.selectedMinPriceAmount;
  if (transactionType) filter.transactionTypes = transactionType.selectedTransactionType;
  return filter;
}

/** A changed search starts again at its first page. */
export function changed(params: SearchItemParams, change: Partial<SearchItemParams>): SearchItemParams {
  return { ...params, nextToken: undefined, ...change };
}

type RequestState = { params: SearchItemParams };

/** Follows what the filter sheet sets for the lists of a filter type. */
export function takeFilter(filterType: string) {
  return (state: RequestState, { payload }: ReturnType<typeof closeFilter>) => {
    if (payload?.filterType !== filterType || !payload.data) return;
    state.params = changed(state.params, filterOf(payload.data));
  };
}

/** Remembers with which token the next page is asked for. */
export function takeToken(state: RequestState, { payload }: { payload?: SearchItemResult }) {
  if (payload?.nextToken) state.params.nextToken = payload.nextToken;
}
