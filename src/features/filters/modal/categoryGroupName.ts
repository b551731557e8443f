import { EnumFilterTarget } from "@/state/search/filterModals";
import { categoryVar, selectedBrandEndSearchVar, selectedSearchVar } from "@/state/search/searchSelection";

const selections: Partial<Record<EnumFilterTarget, typeof selectedSearchVar>> = {
  [EnumFilterTarget.Brand]: selectedBrandEndSearchVar,
  [EnumFilterTarget.Search]: selectedSearchVar,
};

/** The category that a list is narrowed to, for its filter's events. Empty for lists that have none. */
export function categoryGroupName(target: EnumFilterTarget): string {
  const selection = selections[target];
  return (selection && categoryVar()[selection().categoryIdx]?.name) ?? "";
}
