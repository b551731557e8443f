import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useEffect, useState } from "react";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { resetMomentRegistrationData } from "@/features/postWriting/resetWriting";
import { useRouteParam } from "@/routes/useRouteParam";
import { MomentRegistrationContent } from "@/state/writing/postDraft";

export function useScreenMomentRegistration() {
  const logEvent = useLogEvent();
  // As they were at the opening: what is typed since then must outlast a visit to the gallery.
  const [{ postId, content }] = useState(useRouteParam("ScreenMomentRegistration") ?? {});

  useFocusEffect(useCallback(() => logEvent({ event_id: EnumBrazeEventIds.ViewMomentUploadText }), [logEvent]));

  useEffect(() => {
    if (content !== undefined) MomentRegistrationContent(content);
    // The next new post inherits nothing of an edited one. A new one goes on in the gallery, with its photos.
    return postId ? resetMomentRegistrationData : undefined;
  }, [postId, content]);

  return { postId };
}
