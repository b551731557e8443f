import { EnumAmplitudeReferral } from "@/analytics/values";
import { usedFilterScreen } from "@/features/filters/modal/filterTargets";
import { EnumFilterCategory, EnumFilterTarget } from "@/state/search/filterModals";
import {
  EnumFilterBrandEndSort,
  type EnumLastClickedFilterList,
  emptySelection,
  type FilterDesigner,
  type FilterState,
  noTitles,
  type Selection,
} from "@/state/search/filterState";

const { Basic, CreatedAtDesc } = EnumFilterBrandEndSort;

/** Throws away what was not applied. */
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

/** Takes a brand in, or out again. */
export function withBrandToggled(state: FilterState, brand: FilterDesigner, from: EnumLastClickedFilterList) {
  if (!brand.id) return {};
  const { [brand.id]: held, ...others } = state.selectedDesignerIds;
  const brands = held ? others : { ...others, [brand.id]: brand };
  return {
    selectedDesignerIds: brands,
    selectedMainDesignerIds: brands,
    mainDesigner: held ? null : brand.id,
    mainDesignerSelectedAt: held ? 0 : Date.now(),
    lastClickedFilterList: from,
  };
}

/** A letter needs no applying: it is still there after the modal has closed. */
export function withLetter({ snapshot }: FilterState, letter: string) {
  return { letter, letterSelectedAt: Date.now(), snapshot: { ...snapshot, letter } };
}

/** The order in which a list comes by itself. */
export function ownSort(target: EnumFilterTarget, newIn: boolean) {
  return usedFilterScreen[target] === EnumAmplitudeReferral.CurationPage && !newIn ? Basic : CreatedAtDesc;
}

/** An order counts at once. The list's own is no choice, and leaves the chip as it was at first. */
export function withSort({ snapshot }: FilterState, sort: EnumFilterBrandEndSort, own: EnumFilterBrandEndSort) {
  return { sort, snapshot: { ...snapshot, sort }, selectorTitleSort: sort === own ? "" : sort };
}

/** Whether the modal's reset has anything to clear. */
export function canReset(state: FilterState, category: EnumFilterCategory): boolean {
  if (category === EnumFilterCategory.Brand) return Object.keys(state.selectedDesignerIds).length > 0;
  if (category === EnumFilterCategory.Condition) return Object.values(state.selectedConditions).includes(true);
  const { priceLow, priceHigh, selectedColorFilterArray, selectorTransactionType } = state;
  return (
    priceLow !== null || priceHigh !== null || selectedColorFilterArray.length + selectorTransactionType.length > 0
  );
}

/** What the modal's reset clears of the panel shown. What is applied stays. */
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

/** Nothing chosen and nothing applied. */
export function withAllReset({ firstLetter }: FilterState, target: EnumFilterTarget): Partial<FilterState> {
  return {
    ...emptySelection,
    ...noTitles,
    letter: firstLetter,
    letterSelectedAt: 0,
    mainDesigner: null,
    mainDesignerSelectedAt: 0,
    sort: target === EnumFilterTarget.Curation ? Basic : CreatedAtDesc,
    snapshot: null,
  };
}
