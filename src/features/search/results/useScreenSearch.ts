import { useIsFocused } from "@react-navigation/native";
import { useCallback, useEffect, useRef } from "react";
import { EnumAppsFlyerEventIds } from "@/analytics/attributionEvents";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useAppsFlyerLogEvent } from "@/analytics/useAppsFlyerLogEvent";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import { trackErrorBase } from "@/api/graphql/errorReports";
import {
  type SearchItemParams,
  SearchItemParams_SearchType,
  type SearchItemResult,
} from "@/api/protocol/records/itemSearch";
import { foundItems, resultsProperties, searchRecord } from "@/features/search/results/searchEvents";
import { onSetSearchRecommendItemList } from "@/state/slices/recommendItemLists";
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
  useSearchRun();
  useSearchMainView();
  useResultsView();
  return { searchItemList: useAppSelector(itemList) };
}

/** Searches anew whenever what is searched for has changed, also while another screen lies on top. */
function useSearchRun() {
  const request = useAppSelector(itemListRequest);
  const dispatch = useAppDispatch();
  const logFound = useFoundEvent();

  useEffect(() => {
    const { params } = request;
    // A page has come, and the search now knows the way to the next one.
    if (params.nextToken) return;
    dispatch(onSetSearchItemList({ params }))
      .unwrap()
      .then(
        (result) => logFound(params, result),
        // A search that a newer one has overtaken is no failure.
        (error) => error !== "late" && trackErrorBase({ error, message: error.message }),
      );
    const searchType = SearchItemParams_SearchType.RECOMMENDED_ITEM;
    void dispatch(onSetSearchRecommendItemList({ params: { ...params, searchType } }));
  }, [request, dispatch, logFound]);
}

/** Tells what a keyword found, once for each search that differs from the one before. */
function useFoundEvent() {
  const logEvent = useLogEvent();
  const logAppsFlyerEvent = useAppsFlyerLogEvent();
  const lastLogged = useRef("");

  return useCallback(
    (params: SearchItemParams, result?: SearchItemResult) => {
      const record = searchRecord(params);
      const keyword = record.queries;
      const written = JSON.stringify(record);
      if (!keyword || lastLogged.current === written) return;

      const ids = result?.items.map(({ id }) => id);
      const found = ids ? foundItems(ids) : { items: {} };
      logEvent({ event_id: EnumBrazeEventIds.searchKeywordWithResultItems, ...found, ...record, keyword });
      logAppsFlyerEvent(EnumAppsFlyerEventIds.searchKeywordWithResultItems, { keyword, itemList: ids });
      lastLogged.current = written;
    },
    [logEvent, logAppsFlyerEvent],
  );
}

function useSearchMainView() {
  const isFocused = useIsFocused();
  const { queries } = useAppSelector(itemListRequest).params;
  const { column } = useAppSelector(viewColumn).value.search;
  const logEvent = useLogEvent();

  useEffect(() => {
    if (!isFocused || queries[0]) return;
    logEvent({ event_id: EnumBrazeEventIds.view_search_main, screen: EnumAmplitudeReferral.SearchMain, column });
  }, [isFocused, queries, column, logEvent]);
}

/** Tells of the results once each time that the screen is looked at. */
function useResultsView() {
  const isFocused = useIsFocused();
  const isShown = useAppSelector(
    (state) => Boolean(itemListRequest(state).params.queries[0]) && itemList(state).status === "Fulfilled",
  );
  const isLogged = useRef(false);
  const logEvent = useLogEvent();
  const logAppsFlyerEvent = useAppsFlyerLogEvent();

  useEffect(() => {
    if (!isFocused) isLogged.current = false;
    // A search that begins in this very moment has emptied the list.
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
