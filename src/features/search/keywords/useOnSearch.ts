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

/** Where a search begins. The typed one tells of itself, and a suggestion tells nothing. */
const tapEvents = {
  search: undefined,
  recent: EnumBrazeEventIds.tap_search_recently,
  recommend: EnumBrazeEventIds.tap_search_recommend,
  popular: EnumBrazeEventIds.tap_search_hot,
};

export type OnSearch = (text: string, source?: keyof typeof tapEvents) => void;

/** Searches for a text and shows the results: they load as soon as the search has changed. */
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
