import { makeVar, type ReactiveVar } from "@apollo/client/cache";
import { EnumFilterTarget } from "@/state/search/filterModals";

interface ButtonState {
  /** Whether the switch for items without an inspection fee is on. */
  consignmentFree: boolean;
}

export const defaultFilterButton: ButtonState = { consignmentFree: false };

const filterButtonCuration = makeVar(defaultFilterButton);

export const filterTargetButton: Record<EnumFilterTarget, ReactiveVar<ButtonState>> = {
  [EnumFilterTarget.None]: filterButtonCuration,
  [EnumFilterTarget.Search]: makeVar(defaultFilterButton),
  [EnumFilterTarget.Brand]: makeVar(defaultFilterButton),
  [EnumFilterTarget.Lienup]: makeVar(defaultFilterButton),
  [EnumFilterTarget.Curation]: filterButtonCuration,
  [EnumFilterTarget.PopularItemList]: makeVar(defaultFilterButton),
};

export function handleFilterTargetButton(target: EnumFilterTarget, state: ButtonState) {
  if (target !== EnumFilterTarget.None) filterTargetButton[target](state);
}
