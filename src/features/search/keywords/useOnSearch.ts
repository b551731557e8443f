import { useCallback } from "react";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumScreenNames } from "@/config/screenNames";
import { addRecentKeyword } from "@/features/search/keywords/recentKeywords";
import { hideKeyboard } from "@/platform/keyboard";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { setSearchItemListRequestQueries } from "@/state/slices/searchItemList";
import { useAppDispatch } from "@/state/store";
import { replaceSqlInjection } from "@/ui/format/text";

/** The event for each source of a search. The search field logs its own event, and suggestions log none. */
const tapEvents = {
  search: undefined,
  recent: EnumBrazeEventIds.tap_search_recently,
  recommend: EnumBrazeEventIds.tap_search_recommend,
  popular: EnumBrazeEventIds.tap_search_hot,
};

export type OnSearch = (text: string, source?: keyof typeof tapEvents) => void;

/** Returns the function that starts a search and opens the results. Changing the request in the store loads them. */
export function useOnSearch(): OnSearch {
  const dispatch = useAppDispatch();
  const logEvent = useLogEvent();
  const navigate = useTypeCastedNavigate();

  return useCallback(
    (text, source) => {
      hideKeyboard();
      const typed = replaceSqlInjection(text);
      const keyword = typed.trim() && typed;
      dispatch(setSearchItemListRequestQueries({ params: { queries: keyword } }));
      if (keyword) addRecentKeyword(keyword);
      const event_id = source && tapEvents[source];
      if (event_id) logEvent({ event_id, keyword });
      navigate(EnumScreenNames.StackSearch, { screen: EnumScreenNames.SearchScreen, initial: true });
    },
    [dispatch, logEvent, navigate],
  );
}
