import { useCallback } from "react";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import type { EnumAmplitudeReferral } from "@/analytics/values";
import graphqlClient from "@/api/graphql/client";
import { UNBAN_REPORT_USER } from "@/api/graphql/documents/block";
import { readBanState } from "@/features/chat/banState";
import { handleOpenToastMessage, showRequestFailedToast } from "@/ui/overlay/toast/toast";

/** Returns a function that unblocks a user. */
export function useBanAndReport(peerId: string, screen: EnumAmplitudeReferral) {
  const logEvent = useLogEvent();

  const onUnbanUser = useCallback(async () => {
    try {
      const { data } = await graphqlClient.mutate({
        mutation: UNBAN_REPORT_USER,
        variables: { userBlameInput: { content: "", reasonType: "USER_WANTS", targetId: peerId } },
      });
      if (!data?.unbanUserWithReport) return showRequestFailedToast();
      handleOpenToastMessage("차단이 해제되었습니다.");
      await readBanState(peerId).catch(() => undefined);
      logEvent({ event_id: EnumBrazeEventIds.TapUnblock, peer_id: peerId, screen });
    } catch {
      showRequestFailedToast();
    }
  }, [peerId, screen, logEvent]);

  return { onUnbanUser };
}
