import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import { EnumScreenNames } from "@/config/screenNames";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";

export function useHomeHeader() {
  const navigate = useTypeCastedNavigate();
  const logEvent = useLogEvent();

  return {
    onPressSearch: () => {
      logEvent({ event_id: EnumBrazeEventIds.TapSearchButton, screen: EnumAmplitudeReferral.HomeMain });
      navigate(EnumScreenNames.SearchRelatedScreen);
    },
  };
}
