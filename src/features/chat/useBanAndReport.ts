import { useCallback } from "react";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import type { EnumAmplitudeReferral } from "@/analytics/values";
import graphqlClient from "@/api/graphql/client";
import { UNBAN_REPORT_USER } from "@/api/graphql/documents/block";
import { CHECK_BANNED_USER } from "@/api/graphql/documents/seller";
import { updateBannedStatusVar } from "@/features/chat/banState";
import { handleOpenToastMessage } from "@/ui/popup/toast";

/** Asks anew who of the two has blocked the other, also for a sheet that has gone meanwhile. */
export async function readBanState(userId: string, isChattingRoom = false) {
  const { data } = await graphqlClient.query({
    query: CHECK_BANNED_USER,
    variables: { checkBannedUserInput: { userId, isChattingRoom } },
    fetchPolicy: "network-only",
  });
  if (data) updateBannedStatusVar(data);
  return data?.checkBannedUser;
}

/** Lifts a block. A failure shows nothing: the button still offers it. */
export function useBanAndReport(peerId: string, screen: EnumAmplitudeReferral) {
  const logEvent = useLogEvent();

  const onUnbanUser = useCallback(async () => {
    try {
      await graphqlClient.mutate({
        mutation: UNBAN_REPORT_USER,
        variables: { userBlameInput: { content: "", reasonType: "USER_WANTS", targetId: peerId } },
      });
      handleOpenToastMessage("차단이 해제되었습니다.");
      await readBanState(peerId);
      logEvent({ event_id: EnumBrazeEventIds.TapUnblock, peer_id: peerId, screen });
    } catch {
      // Said above.
    }
  }, [peerId, screen, logEvent]);

  return { onUnbanUser };
}
