import { useCallback } from "react";
import type { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import type { MomentPostDetail } from "@/api/graphql/documents/posts";

/** Logs events of the post screen, with the ids of the post and its author. */
export function useLogPostEvent({ id, uploader }: Pick<MomentPostDetail, "id" | "uploader">) {
  const logEvent = useLogEvent();
  const writer_id = uploader?.userId;
  return useCallback(
    (event_id: EnumBrazeEventIds, properties?: Record<string, string | null>) =>
      logEvent({ event_id, screen: EnumAmplitudeReferral.MomentPostDetail, writer_id, post_id: id, ...properties }),
    [logEvent, writer_id, id],
  );
}
