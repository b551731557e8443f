import { useIsFocused } from "@react-navigation/native";
import { useCallback, useEffect, useRef } from "react";
import { EnumAppsFlyerEventIds } from "@/analytics/attributionEvents";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useAppsFlyerLogEvent } from "@/analytics/useAppsFlyerLogEvent";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import { trackErrorBase } from "@/api/graphql/errorReports";
import type { SearchItemParams, SearchItemResult } from "@/api/protocol/records/itemSearch";
import { onRecovery } from "@/api/recovery";
import { loadRecommendations, reloadFailedRecommendations } from "@/features/search/recommended/loadRecommendations";
import { foundItemsProperties, resultsProperties, searchProperties } from "@/features/search/results/searchEvents";
import { onSetSearchItemList } from "@/state/slices/searchItemList";
import {
  selectSearchItemList,
  selectSearchItemListRequest,
  selectViewColumn,
  store,
  useAppDispatch,
  useAppSelector,
} from "@/state/store";

const itemList = selectSearchItemList();
const itemListRequest = selectSearchItemListRequest();
const viewColumn = selectViewColumn();

export function useScreenSearch() {
  useRunSearch();
  useLogSearchMainView();
  useLogResultsView();
  return { searchItemList: useAppSelector(itemList) };
}

/** Runs the search whenever the request changes, even if another screen is in front. */
function useRunSearch() {
  const request = useAppSelector(itemListRequest);
  const dispatch = useAppDispatch();
  const logSearchResult = useLogSearchResult();

  useEffect(() => {
    const { params } = request;
    // The request also changes when a page has loaded and set the next token. That is not a new search.
    if (params.nextToken) return;
    dispatch(onSetSearchItemList({ params }))
      .unwrap()
      .then(
        (result) => logSearchResult(params, result),
        // "late" means that a newer search has replaced this one.
        (error) => error !== "late" && trackErrorBase({ error, message: error.message }),
      );
    void loadRecommendations(params);
  }, [request, dispatch, logSearchResult]);

  useEffect(() => onRecovery(reloadFailedRecommendations), []);
}

/** Returns the function that logs the results of a keyword search, unless it equals the last logged search. */
function useLogSearchResult() {
  const logEvent = useLogEvent();
  const logAppsFlyerEvent = useAppsFlyerLogEvent();
  const lastLogged = useRef("");

  return useCallback(
    (params: SearchItemParams, result?: SearchItemResult) => {
      const properties = searchProperties(params);
      const keyword = properties.queries;
      const serialized = JSON.stringify(properties);
      if (!keyword || lastLogged.current === serialized) return;

      const ids = result?.items.map(({ id }) => id);
      const itemProperties = ids ? foundItemsProperties(ids) : { items: {} };
      logEvent({ event_id: EnumBrazeEventIds.searchKeywordWithResultItems, ...itemProperties, ...properties, keyword });
      logAppsFlyerEvent(EnumAppsFlyerEventIds.searchKeywordWithResultItems, { keyword, itemList: ids });
      lastLogged.current = serialized;
    },
    [logEvent, logAppsFlyerEvent],
  );
}

function useLogSearchMainView() {
  const isFocused = useIsFocused();
  const { queries } = useAppSelector(itemListRequest).params;
  const { column } = useAppSelector(viewColumn).value.search;
  const logEvent = useLogEvent();

  useEffect(() => {
    if (!isFocused || queries[0]) return;
    logEvent({ event_id: EnumBrazeEventIds.view_search_main, screen: EnumAmplitudeReferral.SearchMain, column });
  }, [isFocused, queries, column, logEvent]);
}

/** Logs a view of the results once each time that the screen is focused. */
function useLogResultsView() {
  const isFocused = useIsFocused();
  const isShown = useAppSelector(
    (state) => Boolean(itemListRequest(state).params.queries[0]) && itemList(state).status === "Fulfilled",
  );
  const isLogged = useRef(false);
  const logEvent = useLogEvent();
  const logAppsFlyerEvent = useAppsFlyerLogEvent();

  useEffect(() => {
    if (!isFocused) isLogged.current = false;
    // Reads the current state, because a search that starts in the same moment has already reset the list.
    const hasResults = isShown && itemList(store.getState()).status === "Fulfilled";
    if (!isFocused || !hasResults || isLogged.current) return;
    isLogged.current = true;

    const screen = EnumAmplitudeReferral.SearchResult;
    const properties = resultsProperties(store.getState());
    const { column } = viewColumn(store.getState()).value.search;
    logEvent({ event_id: EnumBrazeEventIds.ViewSearchResults, screen, ...properties, column });
    logAppsFlyerEvent(EnumAppsFlyerEventIds.ViewSearchResult, { screen, ...properties });
  }, [isFocused, isShown, logEvent, logAppsFlyerEvent]);
}
