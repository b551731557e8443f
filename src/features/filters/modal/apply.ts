import { EnumBrazeEventIds } from "@/analytics/events";
import type { EventProperties } from "@/analytics/logEvent";
import type { TransactionTypeEnum } from "@/api/graphql/enums";
import { grades } from "@/features/conditions/labels";
import { categoryGroupName } from "@/features/filters/modal/categoryGroupName";
import { changeFilter, filterTargetModal, usedFilterScreen } from "@/features/filters/modal/filterTargets";
import { summarizeNames } from "@/features/filters/sections";
import {
  EnumFilterCategory,
  type EnumFilterTarget,
  filterModalVar,
  hideFilterModal,
} from "@/state/search/filterModals";
import type { FilterState, Selection, Titles } from "@/state/search/filterState";
import { transCommaNumber } from "@/ui/format/number";
import { handleOpenToastMessage } from "@/ui/overlay/toast/toast";

type ApplyResult =
  { applied: Partial<Selection>; title: Partial<Titles>; event?: EventProperties } | { errorMessage: string };

function applyBrands({ selectedDesignerIds, selectedMainDesignerIds }: FilterState): ApplyResult {
  const names = [...new Set(Object.values(selectedDesignerIds).map(({ name }) => name))].filter(Boolean).sort();
  return {
    applied: { selectedDesignerIds, selectedMainDesignerIds },
    title: { selectorTitleBrand: summarizeNames(names) ?? "" },
    event: { event_id: EnumBrazeEventIds.TapDesignerFilterApply, designer: names },
  };
}

function applyGrades({ selectedConditions }: FilterState): ApplyResult {
  return {
    applied: { selectedConditions },
    title: { selectorTitleCondition: grades.filter((grade) => selectedConditions[grade]).join(", ") },
  };
}

function priceTitle(low: number | null, high: number | null): string {
  const [minText, maxText] = [low, high].map((bound) => `${transCommaNumber(bound ?? 0)}만원`);
  if (low === null && high !== null) return `${maxText} 이하`;
  if (low !== null && high === null) return `${minText} 이상`;
  if (!low && !high) return "";
  return low === high ? `${minText}` : `${minText}~${maxText}`;
}

function applyPrices({ priceLow, priceHigh }: FilterState): ApplyResult {
  if (priceLow !== null && priceHigh !== null && priceLow > priceHigh) {
    return { errorMessage: "최소금액이 최대금액보다 높습니다." };
  }
  return { applied: { priceLow, priceHigh }, title: { selectorTitlePrice: priceTitle(priceLow, priceHigh) } };
}

function applyColors(state: FilterState, target: EnumFilterTarget): ApplyResult {
  const colors = [...state.selectedColorFilterArray].sort((one, other) => one.position - other.position);
  const names = colors.map(({ nameForKorean }) => nameForKorean);
  return {
    applied: { selectedColorFilterArray: colors },
    title: { selectorTitleColor: summarizeNames(names) ?? "" },
    event: {
      event_id: EnumBrazeEventIds.tap_color_filter_apply,
      color: names.join(",") || "-",
      category: categoryGroupName(target),
    },
  };
}

/** If several types are chosen, the chip names the first one in this order. */
const transactionTypeNames: readonly { type: TransactionTypeEnum; onChip: string; inEvent: string }[] = [
  { type: "DELIVERY", onChip: "택배거래", inEvent: "택배거래" },
  { type: "DIRECT", onChip: "택배거래+직거래", inEvent: "택배거래와 직거래" },
  { type: "CONSIGNMENT", onChip: "바로 배송", inEvent: "바로배송" },
];

function applyTransactionTypes(
  { selectorTransactionType: chosen }: FilterState,
  target: EnumFilterTarget,
): ApplyResult {
  const onChip = transactionTypeNames.filter(({ type }) => chosen.includes(type)).map((names) => names.onChip);
  const inEvent = chosen.map((picked) => transactionTypeNames.find(({ type }) => type === picked)?.inEvent);
  return {
    applied: { selectorTransactionType: chosen },
    title: { selectorTitleTransactionType: summarizeNames(onChip) ?? "" },
    event: {
      event_id: EnumBrazeEventIds.tap_purchase_type_filter_apply,
      purchase_type_filter: inEvent.join(",") || "-",
      category: categoryGroupName(target),
    },
  };
}

const panels: Partial<Record<EnumFilterCategory, (state: FilterState, target: EnumFilterTarget) => ApplyResult>> = {
  [EnumFilterCategory.Brand]: applyBrands,
  [EnumFilterCategory.Condition]: applyGrades,
  [EnumFilterCategory.Price]: applyPrices,
  [EnumFilterCategory.Color]: applyColors,
  [EnumFilterCategory.TransactionType]: applyTransactionTypes,
};

/** Applies the choices of the open panel to its list and closes the modal, or shows why they are invalid. */
export function applyShownPanel(logEvent: (event: EventProperties) => void) {
  const { target, category } = filterModalVar();
  const result = panels[category]?.(filterTargetModal[target](), target);
  if (!result) return;
  if ("errorMessage" in result) return handleOpenToastMessage(result.errorMessage);

  const { applied, title, event } = result;
  if (event) logEvent({ ...event, screen: usedFilterScreen[target] });
  changeFilter(target, ({ snapshot }) => ({ ...applied, ...title, snapshot: { ...snapshot, ...applied } }));
  hideFilterModal();
}
