import { useNavigation } from "@react-navigation/native";
import { useEffect } from "react";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { useMomentCheckAvailableUpsertPostAndComment } from "@/features/community/service/permissions";

/** Tells of the visit, and sends back whoever may not write. When the service does not say, the gallery stays. */
export function useGalleryEntry() {
  const navigation = useNavigation();
  const logEvent = useLogEvent();
  const { checkAvailableUpsertPostAndComment } = useMomentCheckAvailableUpsertPostAndComment();

  useEffect(() => {
    logEvent({ event_id: EnumBrazeEventIds.ViewMomentUploadPhoto });
    void checkAvailableUpsertPostAndComment().then((mayWrite) => {
      if (mayWrite === false && navigation.isFocused() && navigation.canGoBack()) navigation.goBack();
    });
  }, [navigation, logEvent, checkAvailableUpsertPostAndComment]);
}
