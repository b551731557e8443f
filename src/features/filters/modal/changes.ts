import { EnumAmplitudeReferral } from "@/analytics/values";
import { usedFilterScreen } from "@/features/filters/modal/filterTargets";
import { EnumFilterCategory, EnumFilterTarget } from "@/state/search/filterModals";
import {
  EnumFilterBrandEndSort,
  type EnumLastClickedFilterList,
  emptySelection,
  emptyTitles,
  type FilterDesigner,
  type FilterState,
  type Selection,
} from "@/state/search/filterState";

const { Basic, CreatedAtDesc } = EnumFilterBrandEndSort;

/** Returns the selection that was last applied, which discards later changes. */
export function appliedSelection({ snapshot }: FilterState): Selection {
  const applied = { ...emptySelection, ...snapshot };
  return {
    selectedDesignerIds: applied.selectedDesignerIds,
    selectedMainDesignerIds: applied.selectedMainDesignerIds,
    selectedConditions: applied.selectedConditions,
    priceLow: applied.priceLow || null,
    priceHigh: applied.priceHigh || null,
    selectedColorFilterArray: applied.selectedColorFilterArray,
    selectorTransactionType: applied.selectorTransactionType,
  };
}

export function withBrandToggled(state: FilterState, brand: FilterDesigner, from: EnumLastClickedFilterList) {
  if (!brand.id) return {};
  const { [brand.id]: selected, ...others } = state.selectedDesignerIds;
  const brands = selected ? others : { ...others, [brand.id]: brand };
  return {
    selectedDesignerIds: brands,
    selectedMainDesignerIds: brands,
    mainDesigner: selected ? null : brand.id,
    mainDesignerSelectedAt: selected ? 0 : Date.now(),
    lastClickedFilterList: from,
  };
}

/** Saves the letter at once, so that it stays selected after the modal has closed. */
export function withLetter({ snapshot }: FilterState, letter: string) {
  return { letter, letterSelectedAt: Date.now(), snapshot: { ...snapshot, letter } };
}

/** The list's default sort order. */
export function defaultSortOf(target: EnumFilterTarget, newIn: boolean) {
  return usedFilterScreen[target] === EnumAmplitudeReferral.CurationPage && !newIn ? Basic : CreatedAtDesc;
}

/** Applies a sort order at once. The default order has an empty title, so that the chip is not highlighted. */
export function withSort({ snapshot }: FilterState, sort: EnumFilterBrandEndSort, own: EnumFilterBrandEndSort) {
  return { sort, snapshot: { ...snapshot, sort }, selectorTitleSort: sort === own ? "" : sort };
}

/** Whether the reset button is enabled. */
export function canReset(state: FilterState, category: EnumFilterCategory): boolean {
  if (category === EnumFilterCategory.Brand) return Object.keys(state.selectedDesignerIds).length > 0;
  if (category === EnumFilterCategory.Condition) return Object.values(state.selectedConditions).includes(true);
  const { priceLow, priceHigh, selectedColorFilterArray, selectorTransactionType } = state;
  return (
    priceLow !== null || priceHigh !== null || selectedColorFilterArray.length + selectorTransactionType.length > 0
  );
}

/** Clears the choices of one panel. Applied choices stay in the snapshot. */
export function withPanelReset({ firstLetter }: FilterState, category: EnumFilterCategory): Partial<FilterState> {
  const cleared: Partial<Record<EnumFilterCategory, Partial<FilterState>>> = {
    [EnumFilterCategory.Brand]: {
      selectedDesignerIds: {},
      selectedMainDesignerIds: {},
      letter: firstLetter,
      letterSelectedAt: Date.now(),
      mainDesigner: null,
    },
    [EnumFilterCategory.Condition]: { selectedConditions: emptySelection.selectedConditions },
    [EnumFilterCategory.Price]: { priceLow: null, priceHigh: null },
    [EnumFilterCategory.Color]: { selectedColorFilterArray: [] },
    [EnumFilterCategory.TransactionType]: { selectorTransactionType: [] },
  };
  return cleared[category] ?? {};
}

/** Clears all choices, including the applied ones. */
export function withAllReset({ firstLetter }: FilterState, target: EnumFilterTarget): Partial<FilterState> {
  return {
    ...emptySelection,
    ...emptyTitles,
    letter: firstLetter,
    letterSelectedAt: 0,
    mainDesigner: null,
    mainDesignerSelectedAt: 0,
    sort: target === EnumFilterTarget.Curation ? Basic : CreatedAtDesc,
    snapshot: null,
  };
}
