import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useEffect, useState } from "react";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { resetMomentRegistrationData } from "@/features/postWriting/resetWriting";
import { useRouteParam } from "@/routes/useRouteParam";
import { clearMomentSelectedImage } from "@/state/slices/momentImages";
import { store } from "@/state/store";
import { MomentRegistrationContent } from "@/state/writing/postDraft";

export function useScreenMomentRegistration() {
  const logEvent = useLogEvent();
  // As they were at the opening: what is typed since then must outlast a visit to the gallery.
  const [{ postId, content }] = useState(useRouteParam("ScreenMomentRegistration") ?? {});

  useFocusEffect(useCallback(() => logEvent({ event_id: EnumBrazeEventIds.ViewMomentUploadText }), [logEvent]));

  useEffect(() => {
    if (content !== undefined) MomentRegistrationContent(content);
    // However an edited post is left, the next new one inherits nothing of it. A new one goes on in the gallery.
    return postId ? resetMomentRegistrationData : () => void store.dispatch(clearMomentSelectedImage());
  }, [postId, content]);

  return { postId };
}
