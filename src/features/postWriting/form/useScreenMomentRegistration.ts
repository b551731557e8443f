import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useEffect, useState } from "react";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { resetMomentRegistrationData } from "@/features/postWriting/resetWriting";
import { useRouteParam } from "@/routes/useRouteParam";
import { MomentRegistrationContent } from "@/state/writing/postDraft";

export function useScreenMomentRegistration() {
  const logEvent = useLogEvent();
  // Keep the initial parameters, so that returning from the gallery does not overwrite the typed text.
  const [{ postId, content }] = useState(useRouteParam("ScreenMomentRegistration") ?? {});

  useFocusEffect(useCallback(() => logEvent({ event_id: EnumBrazeEventIds.ViewMomentUploadText }), [logEvent]));

  useEffect(() => {
    if (content !== undefined) MomentRegistrationContent(content);
    // Reset after an edit. A new post is kept, because the user may only have gone back to its gallery.
    return postId ? resetMomentRegistrationData : undefined;
  }, [postId, content]);

  return { postId };
}
