import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import { EnumScreenNames } from "@/config/screenNames";
import { hideKeyboard } from "@/platform/keyboard";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { clearSearchQueriesAndCategory } from "@/state/slices/searchItemList";
import { selectSearchItemListRequest, useAppDispatch, useAppSelector } from "@/state/store";

const itemListRequest = selectSearchItemListRequest();

export function useSearchHeader() {
  const keyword = useAppSelector((state) => itemListRequest(state).params.queries[0] ?? "");
  const dispatch = useAppDispatch();
  const logEvent = useLogEvent();
  const navigate = useTypeCastedNavigate();

  return {
    keyword,
    onTouchInput: () => {
      hideKeyboard();
      const screen = keyword ? EnumAmplitudeReferral.SearchResult : EnumAmplitudeReferral.SearchMain;
      logEvent({ event_id: EnumBrazeEventIds.TapSearchBar, screen });
      navigate(EnumScreenNames.SearchRelatedScreen);
    },
    onPressSearchBarIcon: () => {
      logEvent({ event_id: EnumBrazeEventIds.TapSearchButton });
      if (keyword) dispatch(clearSearchQueriesAndCategory());
    },
    onPressClearIcon: () => {
      dispatch(clearSearchQueriesAndCategory());
      navigate(EnumScreenNames.SearchRelatedScreen);
    },
  };
}
