import { makeVar, type ReactiveVar } from "@apollo/client/cache";
import { EnumFilterTarget } from "@/state/search/filterModals";

interface ButtonState {
  /** Shows only items without an inspection fee. */
  consignmentFree: boolean;
}

export const defaultFilterButton: ButtonState = { consignmentFree: false };

const filterButtonSearch = makeVar(defaultFilterButton);
const filterButtonBrandEnd = makeVar(defaultFilterButton);
const filterButtonLineup = makeVar(defaultFilterButton);
const filterButtonCuration = makeVar(defaultFilterButton);
const filterButtonPopularItemList = makeVar(defaultFilterButton);

export const filterTargetButton: Record<EnumFilterTarget, ReactiveVar<ButtonState>> = {
  [EnumFilterTarget.None]: filterButtonCuration,
  [EnumFilterTarget.Search]: filterButtonSearch,
  [EnumFilterTarget.Brand]: filterButtonBrandEnd,
  [EnumFilterTarget.Lienup]: filterButtonLineup,
  [EnumFilterTarget.Curation]: filterButtonCuration,
  [EnumFilterTarget.PopularItemList]: filterButtonPopularItemList,
};

export function handleFilterTargetButton(target: EnumFilterTarget, state: ButtonState) {
  if (target !== EnumFilterTarget.None) filterTargetButton[target](state);
}
