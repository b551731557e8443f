import { EnumFilterTarget } from "@/state/search/filterModals";
import { categoryVar, selectedBrandEndSearchVar, selectedSearchVar } from "@/state/search/searchSelection";

const selections: Partial<Record<EnumFilterTarget, typeof selectedSearchVar>> = {
  [EnumFilterTarget.Brand]: selectedBrandEndSearchVar,
  [EnumFilterTarget.Search]: selectedSearchVar,
};

/** The name of the list's selected category, for analytics. Empty for lists without categories. */
export function categoryGroupName(target: EnumFilterTarget): string {
  const selection = selections[target];
  return (selection && categoryVar()[selection().categoryIdx]?.name) ?? "";
}
