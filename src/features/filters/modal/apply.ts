import { EnumBrazeEventIds } from "@/analytics/events";
import type { EventProperties } from "@/analytics/logEvent";
import type { TransactionTypeEnum } from "@/api/graphql/enums";
import { grades } from "@/features/conditions/labels";
import { categoryGroupName } from "@/features/filters/modal/categoryGroupName";
import {
  changeFilter,
  filterTargetModal,
  hideFilterModal,
  usedFilterScreen,
} from "@/features/filters/modal/filterTargets";
import { firstAndOthers } from "@/features/filters/sections";
import { EnumFilterCategory, type EnumFilterTarget, filterModalVar } from "@/state/search/filterModals";
import type { FilterState, Selection, Titles } from "@/state/search/filterState";
import { transCommaNumber } from "@/ui/format/number";
import { handleOpenToastMessage } from "@/ui/popup/toast";

/** What applying a panel comes to. */
type Outcome = { applied: Partial<Selection>; title: Partial<Titles>; event?: EventProperties } | { refusal: string };

function applyBrands({ selectedDesignerIds, selectedMainDesignerIds }: FilterState): Outcome {
  const names = [...new Set(Object.values(selectedDesignerIds).map(({ name }) => name))].filter(Boolean).sort();
  return {
    applied: { selectedDesignerIds, selectedMainDesignerIds },
    title: { selectorTitleBrand: firstAndOthers(names) ?? "" },
    event: { event_id: EnumBrazeEventIds.TapDesignerFilterApply, designer: names },
  };
}

function applyGrades({ selectedConditions }: FilterState): Outcome {
  return {
    applied: { selectedConditions },
    title: { selectorTitleCondition: grades.filter((grade) => selectedConditions[grade]).join(", ") },
  };
}

function priceTitle(low: number | null, high: number | null): string {
  const [least, most] = [low, high].map((bound) => `${transCommaNumber(bound ?? 0)}만원`);
  if (low === null && high !== null) return `${most} 이하`;
  if (low !== null && high === null) return `${least} 이상`;
  if (!low && !high) return "";
  return low === high ? `${least}` : `${least}~${most}`;
}

function applyPrices({ priceLow, priceHigh }: FilterState): Outcome {
  if (priceLow !== null && priceHigh !== null && priceLow > priceHigh) {
    return { refusal: "최소금액이 최대금액보다 높습니다." };
  }
  return { applied: { priceLow, priceHigh }, title: { selectorTitlePrice: priceTitle(priceLow, priceHigh) } };
}

function applyColors(state: FilterState, target: EnumFilterTarget): Outcome {
  const colors = [...state.selectedColorFilterArray].sort((one, other) => one.position - other.position);
  const names = colors.map(({ nameForKorean }) => nameForKorean);
  return {
    applied: { selectedColorFilterArray: colors },
    title: { selectorTitleColor: firstAndOthers(names) ?? "" },
    event: {
      event_id: EnumBrazeEventIds.tap_color_filter_apply,
      color: names.join(",") || "-",
      category: categoryGroupName(target),
    },
  };
}

/** Of several ways, the chip names the one that comes first here. */
const tradeNames: readonly { type: TransactionTypeEnum; onChip: string; inEvent: string }[] = [
  { type: "DELIVERY", onChip: "택배거래", inEvent: "택배거래" },
  { type: "DIRECT", onChip: "택배거래+직거래", inEvent: "택배거래와 직거래" },
  { type: "CONSIGNMENT", onChip: "바로 배송", inEvent: "바로배송" },
];

function applyTradeTypes({ selectorTransactionType: chosen }: FilterState, target: EnumFilterTarget): Outcome {
  const onChip = tradeNames.filter(({ type }) => chosen.includes(type)).map((names) => names.onChip);
  const inEvent = chosen.map((picked) => tradeNames.find(({ type }) => type === picked)?.inEvent);
  return {
    applied: { selectorTransactionType: chosen },
    title: { selectorTitleTransactionType: firstAndOthers(onChip) ?? "" },
    event: {
      event_id: EnumBrazeEventIds.tap_purchase_type_filter_apply,
      purchase_type_filter: inEvent.join(",") || "-",
      category: categoryGroupName(target),
    },
  };
}

const panels: Partial<Record<EnumFilterCategory, (state: FilterState, target: EnumFilterTarget) => Outcome>> = {
  [EnumFilterCategory.Brand]: applyBrands,
  [EnumFilterCategory.Condition]: applyGrades,
  [EnumFilterCategory.Price]: applyPrices,
  [EnumFilterCategory.Color]: applyColors,
  [EnumFilterCategory.TransactionType]: applyTradeTypes,
};

/** Makes what the open panel holds count for its list, and closes the modal. */
export function applyShownPanel(logEvent: (event: EventProperties) => void) {
  const { target, category } = filterModalVar();
  const outcome = panels[category]?.(filterTargetModal[target](), target);
  if (!outcome) return;
  if ("refusal" in outcome) return handleOpenToastMessage(outcome.refusal);

  const { applied, title, event } = outcome;
  if (event) logEvent({ ...event, screen: usedFilterScreen[target] });
  changeFilter(target, ({ snapshot }) => ({ ...applied, ...title, snapshot: { ...snapshot, ...applied } }));
  hideFilterModal();
}
