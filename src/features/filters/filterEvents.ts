import { EnumBrazeEventIds } from "@/analytics/events";
import type { EventProperties } from "@/analytics/logEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import { chosenTitle } from "@/features/filters/sections";
import { type FilterOption, type FilterSections, filterKindOf } from "@/state/slices/filter";
import { selectSearchItemListRequest, store } from "@/state/store";

const { SearchMain, SearchResult, DesignerEndPage, CampaignPage } = EnumAmplitudeReferral;

/** Where a chip stands. The types of campaign blocks are their ids. */
function tapFilterScreen(filterType: string, keyword: string) {
  if (filterType === "search") return keyword ? SearchResult : SearchMain;
  if (filterKindOf(filterType) === "brandEnd") return DesignerEndPage;
  return filterType.startsWith("AK") ? CampaignPage : null;
}

/** Where a choice is applied: told of the search alone. */
export function appliedScreen(filterType: string) {
  const [keyword = ""] = selectSearchItemListRequest()(store.getState()).params.queries;
  return filterType === "search" ? tapFilterScreen(filterType, keyword) : null;
}

type TapEvent = (sections: FilterSections) => EventProperties;

const tapEvents: Partial<Record<FilterOption, TapEvent>> = {
  designers: ({ designers }) => ({
    event_id: EnumBrazeEventIds.TapDesignerFilter,
    designer: chosenTitle("designers", designers?.buttonTitle ?? ""),
  }),
  conditions: ({ conditions }) => ({
    event_id: EnumBrazeEventIds.TapConditionFilter,
    condition: chosenTitle("conditions", conditions?.buttonTitle ?? ""),
  }),
  price: ({ price }) => ({
    event_id: EnumBrazeEventIds.TapPriceFilter,
    price_min: price?.selectedMinPriceAmount?.amount ?? 0,
    price_max: price?.selectedMaxPriceAmount?.amount ?? 0,
  }),
  order: ({ order }) => ({
    event_id: EnumBrazeEventIds.TapOrderFilter,
    order: chosenTitle("order", order?.buttonTitle ?? ""),
  }),
};

/** What a tap on a chip tells; the one of the ways to trade tells nothing. */
export function tapEventOf(option: FilterOption, sections: FilterSections, filterType: string, keyword: string) {
  const event = tapEvents[option]?.(sections);
  return event && { ...event, keyword, screen: tapFilterScreen(filterType, keyword) };
}
