import type { ItemConditionEnum } from "@/api/graphql/enums";
import { type CurationSnapshot, EnumFilterBrandEndSort } from "@/features/items/campaign/filter/filterCuration";
import { transCommaNumber } from "@/ui/format/number";

export type FilterPanel = "brand" | "condition" | "price" | "sort";

export const panelTitles: Record<Exclude<FilterPanel, "sort">, string> = {
  brand: "브랜드",
  condition: "상품 등급",
  price: "가격",
};

/** The grades that can be chosen, the best first. */
export const grades: readonly ItemConditionEnum[] = ["SS", "S", "A", "B", "V"];

function brandTitle({ selectedDesigners }: CurationSnapshot): string {
  const [first, ...others] = selectedDesigners.map(({ name }) => name).sort();
  if (!first) return "";
  return others.length > 0 ? `${first} 외 ${others.length}개` : first;
}

function priceTitle({ priceLow: low, priceHigh: high }: CurationSnapshot): string {
  if (!low && !high) return "";
  if (low === null) return `${transCommaNumber(high ?? 0)}만원 이하`;
  if (high === null) return `${transCommaNumber(low)}만원 이상`;
  if (low === high) return `${transCommaNumber(low)}만원`;
  return `${transCommaNumber(low)}만원~${transCommaNumber(high)}만원`;
}

/** The order that a section has by itself, as its chip calls it. */
export function ownSort(newIn: boolean) {
  return newIn ? EnumFilterBrandEndSort.CreatedAtDesc : EnumFilterBrandEndSort.Basic;
}

export function shownSort({ sort }: CurationSnapshot, newIn: boolean) {
  return sort === EnumFilterBrandEndSort.Basic ? ownSort(newIn) : sort;
}

/** What the chips say of the choices. A chip without one says what it is for. */
export function chipTitles(snapshot: CurationSnapshot, newIn: boolean): Record<FilterPanel, string> {
  const sort = shownSort(snapshot, newIn);
  return {
    brand: brandTitle(snapshot),
    condition: grades.filter((grade) => snapshot.selectedConditions.includes(grade)).join(", "),
    price: priceTitle(snapshot),
    sort: sort === ownSort(newIn) ? "" : sort,
  };
}
