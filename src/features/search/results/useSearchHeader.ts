import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import { EnumScreenNames } from "@/config/screenNames";
import { useAndroidBackHandler } from "@/navigation/back/useAndroidBackHandler";
import { hasOpenWork } from "@/navigation/unfinished/openWork";
import { hideKeyboard } from "@/platform/keyboard";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { clearSearchQueriesAndCategory } from "@/state/slices/searchItemList";
import { selectSearchItemListRequest, useAppDispatch, useAppSelector } from "@/state/store";
import { useStableCallback } from "@/ui/timing/useStableCallback";

const itemListRequest = selectSearchItemListRequest();

export function useSearchHeader() {
  const keyword = useAppSelector((state) => itemListRequest(state).params.queries[0] ?? "");
  const dispatch = useAppDispatch();
  const logEvent = useLogEvent();
  const navigate = useTypeCastedNavigate();

  const showAllItems = () => dispatch(clearSearchQueriesAndCategory());

  useAndroidBackHandler(
    useStableCallback(() => {
      // Unfinished work that a link has covered comes first: the app has told the user that going back returns to it.
      if (!keyword || hasOpenWork()) return false;
      showAllItems();
      return true;
    }),
  );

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
      if (keyword) showAllItems();
    },
    onPressClearIcon: () => {
      showAllItems();
      navigate(EnumScreenNames.SearchRelatedScreen);
    },
  };
}
