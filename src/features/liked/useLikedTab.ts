import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useState } from "react";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";

/** What the two tabs share: each tells when it is looked at, and begins with completed trades hidden. */
export function useLikedTab() {
  const logEvent = useLogEvent();
  const [showAll, setShowAll] = useState(false);

  useFocusEffect(
    useCallback(
      () => logEvent({ event_id: EnumBrazeEventIds.ViewMyWish, screen: EnumAmplitudeReferral.MyMain }),
      [logEvent],
    ),
  );

  const handleShowAll = useCallback(() => {
    logEvent({ event_id: EnumBrazeEventIds.TapHideSoldout, show_sold: !showAll });
    setShowAll(!showAll);
  }, [logEvent, showAll]);

  return { showAll, handleShowAll };
}
