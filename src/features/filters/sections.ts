import { SearchItemParams_OrderType } from "@/api/protocol/records/itemSearch";
import { defaultFilterData, type FilterOption, type FilterSections } from "@/state/slices/filter";

/** The sections in the order of their chips. */
const filterOptions: readonly FilterOption[] = ["designers", "conditions", "price", "order", "transactionType"];

/** What a sheet is called. One that offers orders needs no name. */
export const sheetTitles: Partial<Record<FilterOption, string>> = {
  designers: "브랜드",
  conditions: "상품 등급",
  price: "가격",
  transactionType: "거래방법",
};

type HoldsChoice = (sections: FilterSections, standard: FilterSections | undefined) => boolean;

/** Amounts of 0 are no bounds, and the order in which a list comes by itself is no choice. */
const holdsChoice: Record<FilterOption, HoldsChoice> = {
  designers: ({ designers }) => Boolean(designers?.selectedDesignerIds.length),
  conditions: ({ conditions }) => Boolean(conditions?.selectedConditions.length),
  price: ({ price }) => Boolean(price?.selectedMinPriceAmount?.amount || price?.selectedMaxPriceAmount?.amount),
  order: ({ order }, standard) =>
    order !== undefined &&
    order.selectedOrderType !== (standard?.order?.selectedOrderType ?? SearchItemParams_OrderType.CREATED_AT),
  transactionType: ({ transactionType }) => Boolean(transactionType?.selectedTransactionType.length),
};

export interface Chip {
  option: FilterOption;
  title: string;
  isChosen: boolean;
}

/** One chip for each section that a list's filter has. `standard` is what clearing the filter brings back. */
export function chipsOf(sections: FilterSections, standard?: FilterSections): Chip[] {
  return filterOptions.flatMap((option) => {
    const section = sections[option];
    if (!section) return [];
    return [{ option, title: section.buttonTitle, isChosen: holdsChoice[option](sections, standard) }];
  });
}

/** A section's title for analytics: nothing while it says only what the section is. */
export function chosenTitle(option: FilterOption, title: string): string {
  return title === defaultFilterData[option].buttonTitle ? "" : title;
}

/** "CHANEL", or "CHANEL 외 2개". */
export function firstAndOthers(names: readonly string[]): string | undefined {
  const [first, ...others] = names;
  return others.length > 0 ? `${first} 외 ${others.length}개` : first;
}
