/*
 * Provides two hooks that send a brand page's analytics: one for opening the page and one for
 * seeing search results. Both check the screen's focus first, so a page hidden under another one
 * logs nothing. The second hook also keeps a flag that limits it to one event per period of focus.
 */
import { useIsFocused } from "@react-navigation/native";
import { useEffect, useRef } from "react";
import { EnumBrazeEventIds } from "@/analytics/events";
import { logEvent as logBareEvent } from "@/analytics/logEvent";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import type { SearchItemParams } from "@/api/protocol/records/itemSearch";
import { searchFilterProperties } from "@/features/filters/searchFilterProperties";
import type { ItemSearch } from "@/features/items/grid/useItemSearch";
import { designerVar } from "@/state/search/searchSelection";
import type { FilterSections } from "@/state/slices/filter";
import type { ViewColumn } from "@/state/slices/viewColumn";
import { store } from "@/state/store";
import { useStableCallback } from "@/ui/timing/useStableCallback";

/** Logs a view of the page once when it opens. */
export function useBrandViewEvent(designerId: string, column: ViewColumn) {
  const isFocused = useIsFocused();
  const logView = useStableCallback(() => {
    // Nothing is logged while the list of designers is empty. If the list is filled but lacks this
    // id, the event goes out with an empty name.
    if (!isFocused || designerVar().length === 0) return;
    const designer = designerVar().find(({ id }) => id === designerId)?.name ?? "";
    void logBareEvent({ event_id: EnumBrazeEventIds.ViewDesignerEnd, designer, column });
  });
  useEffect(() => logView(), [logView]);
}

interface Search {
  params: SearchItemParams;
  sections: FilterSections;
  list: ItemSearch;
  column: ViewColumn;
}

/**
 * Later keys win, so the count, `show_sold` and `column` cannot be replaced by the filter's
 * properties, while `screen` and `keyword` can. One status gives `show_sold` false, and two give
 * true.
 */
function resultsProperties({ params, sections, list, column }: Search) {
  return {
    screen: EnumAmplitudeReferral.DesignerEndPage,
    keyword: params.queries[0],
    ...searchFilterProperties(store.getState(), params, sections),
    searched_item_count: list.totalCount,
    show_sold: params.statuses.length > 1,
    column,
  };
}

/** Logs a view of the search results once each time that the page is focused. */
export function useScreenBrandEndSearch(search: Search) {
  const isFocused = useIsFocused();
  const logEvent = useLogEvent();
  const isLogged = useRef(false);
  // Needs both a keyword and a loaded page, so an unsearched list does not count as results.
  const hasResults = Boolean(search.params.queries[0]) && search.list.pages.length > 0;
  const logView = useStableCallback(() =>
    logEvent({ event_id: EnumBrazeEventIds.ViewSearchResults, ...resultsProperties(search) }),
  );

  // The reset has to come before the early return, or a return to the page would not log again. If
  // results disappear and come back during one period of focus, the flag stops a second event.
  useEffect(() => {
    if (!isFocused) isLogged.current = false;
    if (!isFocused || !hasResults || isLogged.current) return;
    isLogged.current = true;
    logView();
  }, [isFocused, hasResults, logView]);
}
