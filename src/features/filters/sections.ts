import { SearchItemParams_OrderType } from "@/api/protocol/records/itemSearch";
import { defaultFilterData, type FilterOption, type FilterSections } from "@/state/slices/filter";

/** In the order of the chips. */
const filterOptions: readonly FilterOption[] = ["designers", "conditions", "price", "order", "transactionType"];

/** The sheet for the sort order has no title. */
export const sheetTitles: Partial<Record<FilterOption, string>> = {
  designers: "브랜드",
  conditions: "상품 등급",
  price: "가격",
  transactionType: "거래방법",
};

type HasChoice = (sections: FilterSections, defaults: FilterSections | undefined) => boolean;

/** Whether the user has chosen something. A price of 0 and the list's default order do not count. */
const hasChoice: Record<FilterOption, HasChoice> = {
  designers: ({ designers }) => Boolean(designers?.selectedDesignerIds.length),
  conditions: ({ conditions }) => Boolean(conditions?.selectedConditions.length),
  price: ({ price }) => Boolean(price?.selectedMinPriceAmount?.amount || price?.selectedMaxPriceAmount?.amount),
  order: ({ order }, defaults) =>
    order !== undefined &&
    order.selectedOrderType !== (defaults?.order?.selectedOrderType ?? SearchItemParams_OrderType.CREATED_AT),
  transactionType: ({ transactionType }) => Boolean(transactionType?.selectedTransactionType.length),
};

export interface Chip {
  option: FilterOption;
  title: string;
  isChosen: boolean;
}

/** Returns one chip for each section of a list's filter. `defaults` are the sections after a reset. */
export function chipsOf(sections: FilterSections, defaults?: FilterSections): Chip[] {
  return filterOptions.flatMap((option) => {
    const section = sections[option];
    if (!section) return [];
    return [{ option, title: section.buttonTitle, isChosen: hasChoice[option](sections, defaults) }];
  });
}

/** The title for analytics: empty while the section still has its default title. */
export function titleForAnalytics(option: FilterOption, title: string): string {
  return title === defaultFilterData[option].buttonTitle ? "" : title;
}

/** Returns, for example, "CHANEL" or "CHANEL 외 2개". */
export function summarizeNames(names: readonly string[]): string | undefined {
  const [first, ...others] = names;
  return others.length > 0 ? `${first} 외 ${others.length}개` : first;
}
