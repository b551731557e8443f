import type { SearchItemParams, SearchItemResult } from "@/api/protocol/records/itemSearch";
import type { PriceDto } from "@/api/protocol/records/price";
import { defaultFilterData, type FilterSections } from "@/state/slices/filter";

/** Returns the search for a block's filter, or undefined if the page that came with the block can be used. */
export function filteredSearch(firstPage: SearchItemResult, filter: FilterSections): SearchItemParams | undefined {
  if (!firstPage.params || (isUnfiltered(filter) && firstPage.items.length > 0)) return undefined;
  return applyFilter(firstPage.params, filter);
}

function isUnfiltered({ designers, conditions, price, order }: FilterSections): boolean {
  return (
    isInitial(designers, defaultFilterData.designers) &&
    isInitial(conditions, defaultFilterData.conditions) &&
    isInitial(price, defaultFilterData.price) &&
    isInitial(order, defaultFilterData.order)
  );
}

function isInitial(section: { buttonTitle: string } | undefined, initial: { buttonTitle: string }): boolean {
  return !section || section.buttonTitle === initial.buttonTitle;
}

/** Where nothing is chosen, the block's own parameters stay. For example, a block of one brand shows no other brand. */
function applyFilter(
  blockParams: SearchItemParams,
  { designers, conditions, price, order }: FilterSections,
): SearchItemParams {
  return {
    ...blockParams,
    designerIds: chosenList(designers?.selectedDesignerIds, blockParams.designerIds),
    conditions: chosenList(conditions?.selectedConditions, blockParams.conditions),
    minPriceAmount: chosenPrice(price?.selectedMinPriceAmount, blockParams.minPriceAmount),
    maxPriceAmount: chosenPrice(price?.selectedMaxPriceAmount, blockParams.maxPriceAmount),
    orderType: order ? order.selectedOrderType : blockParams.orderType,
    orderDesc: order ? (order.selectedOrderDesc ?? true) : blockParams.orderDesc,
  };
}

function chosenList<T>(chosen: T[] | undefined, own: T[]): T[] {
  return chosen?.length ? chosen : own;
}

function chosenPrice(chosen: PriceDto | undefined, own: PriceDto | undefined): PriceDto | undefined {
  return chosen?.amount ? chosen : own;
}
