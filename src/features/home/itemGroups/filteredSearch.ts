import type { SearchItemParams, SearchItemResult } from "@/api/protocol/records/itemSearch";
import type { PriceDto } from "@/api/protocol/records/price";
import { defaultFilterData, type FilterSections } from "@/state/slices/filter";

/** The search that a block's filter asks for; none while the block's own first page is the answer. */
export function filteredSearch(firstPage: SearchItemResult, filter: FilterSections): SearchItemParams | undefined {
  if (!firstPage.params || (isUnfiltered(filter) && firstPage.items.length > 0)) return undefined;
  return narrowed(firstPage.params, filter);
}

/** Whether nothing is chosen in any section that the filter row offers. */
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

/** Where nothing is chosen, the block's own restriction stays in force: a brand's page shows no other brand. */
function narrowed(own: SearchItemParams, { designers, conditions, price, order }: FilterSections): SearchItemParams {
  return {
    ...own,
    designerIds: chosenList(designers?.selectedDesignerIds, own.designerIds),
    conditions: chosenList(conditions?.selectedConditions, own.conditions),
    minPriceAmount: chosenPrice(price?.selectedMinPriceAmount, own.minPriceAmount),
    maxPriceAmount: chosenPrice(price?.selectedMaxPriceAmount, own.maxPriceAmount),
    orderType: order ? order.selectedOrderType : own.orderType,
    orderDesc: order ? (order.selectedOrderDesc ?? true) : own.orderDesc,
  };
}

function chosenList<T>(chosen: T[] | undefined, own: T[]): T[] {
  return chosen?.length ? chosen : own;
}

function chosenPrice(chosen: PriceDto | undefined, own: PriceDto | undefined): PriceDto | undefined {
  return chosen?.amount ? chosen : own;
}
