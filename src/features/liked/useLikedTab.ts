import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useState } from "react";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";

/** Shared by the two tabs: logs each view, and holds the filter for sold items, which are hidden at first. */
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
