import { EnumBrazeEventIds } from "@/analytics/events";
import type { EventProperties } from "@/analytics/logEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import { titleForAnalytics } from "@/features/filters/sections";
import { type FilterOption, type FilterSections, filterKindOf } from "@/state/slices/filter";
import { selectSearchItemListRequest, store } from "@/state/store";

const { SearchMain, SearchResult, DesignerEndPage, CampaignPage } = EnumAmplitudeReferral;

/** The screen that is reported for a tap on a chip. For campaign blocks, `filterType` is the block's id. */
function tapFilterScreen(filterType: string, keyword: string) {
  if (filterType === "search") return keyword ? SearchResult : SearchMain;
  if (filterKindOf(filterType) === "brandEnd") return DesignerEndPage;
  return filterType.startsWith("AK") ? CampaignPage : null;
}

/** The screen that is reported when a filter is applied. Only the search reports one. */
export function appliedScreen(filterType: string) {
  const [keyword = ""] = selectSearchItemListRequest()(store.getState()).params.queries;
  return filterType === "search" ? tapFilterScreen(filterType, keyword) : null;
}

type TapEvent = (sections: FilterSections) => EventProperties;

const tapEvents: Partial<Record<FilterOption, TapEvent>> = {
  designers: ({ designers }) => ({
    event_id: EnumBrazeEventIds.TapDesignerFilter,
    designer: titleForAnalytics("designers", designers?.buttonTitle ?? ""),
  }),
  conditions: ({ conditions }) => ({
    event_id: EnumBrazeEventIds.TapConditionFilter,
    condition: titleForAnalytics("conditions", conditions?.buttonTitle ?? ""),
  }),
  price: ({ price }) => ({
    event_id: EnumBrazeEventIds.TapPriceFilter,
    price_min: price?.selectedMinPriceAmount?.amount ?? 0,
    price_max: price?.selectedMaxPriceAmount?.amount ?? 0,
  }),
  order: ({ order }) => ({
    event_id: EnumBrazeEventIds.TapOrderFilter,
    order: titleForAnalytics("order", order?.buttonTitle ?? ""),
  }),
};

/** The event for a tap on a chip. The transaction type chip has none. */
export function tapEventOf(option: FilterOption, sections: FilterSections, filterType: string, keyword: string) {
  const event = tapEvents[option]?.(sections);
  return event && { ...event, keyword, screen: tapFilterScreen(filterType, keyword) };
}
