import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import type { LineupDto } from "@/api/protocol/records/catalogue";
import { EnumScreenNames } from "@/config/screenNames";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { selectSearchItemListRequest, store } from "@/state/store";

const itemListRequest = selectSearchItemListRequest();

export function useMoveToScreenLineup() {
  const logEvent = useLogEvent();
  const navigate = useTypeCastedNavigate();

  return (lineup: LineupDto) => {
    const hasKeyword = Boolean(itemListRequest(store.getState()).params.queries[0]);
    logEvent({
      event_id: EnumBrazeEventIds.TapLineupFilter,
      lineup: lineup.name,
      screen: hasKeyword ? EnumAmplitudeReferral.SearchResult : EnumAmplitudeReferral.SearchMain,
    });
    navigate(EnumScreenNames.ScreenLineup, { previousScreen: EnumScreenNames.SearchScreen, lineup });
  };
}
