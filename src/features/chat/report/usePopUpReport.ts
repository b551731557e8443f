import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import type { EnumAmplitudeReferral } from "@/analytics/values";
import graphqlClient from "@/api/graphql/client";
import { BAN_REPORT_USER } from "@/api/graphql/documents/block";
import { readBanState, updateBannedStatusVar } from "@/features/chat/banState";
import { IN_TRADE, showInTradePopup } from "@/features/chat/report/showInTradePopup";
import { handleOpenToastMessage, showRequestFailedToast } from "@/ui/overlay/toast/toast";
import { useSendOnce } from "@/ui/timing/sendOnce";

interface ReportOptions {
  userId: string;
  screen: EnumAmplitudeReferral;
  onBlocked: () => void;
}

/** Reports and blocks a user. The popup is already closed when the server answers. */
export function usePopUpReport({ userId: targetId, screen, onBlocked }: ReportOptions) {
  const logEvent = useLogEvent();
  const readState = () => readBanState(targetId).catch(() => undefined);

  const [block] = useSendOnce(async (content: string) => {
    const state = await readState();
    if (!state) return showRequestFailedToast();
    if (!state.isAvailableUserBan) return showInTradePopup();
    try {
      const { data } = await graphqlClient.mutate({
        mutation: BAN_REPORT_USER,
        variables: { userBlameInput: { content, reasonType: "USER_WANTS", targetId } },
      });
      if (!data?.banUserWithReport) return showRequestFailedToast();
    } catch (error) {
      return error instanceof Error && error.message === IN_TRADE ? showInTradePopup() : showRequestFailedToast();
    }
    updateBannedStatusVar(targetId, { isUserBannedTarget: true, isTargetBannedUser: false });
    handleOpenToastMessage("사용자를 차단하였습니다.");
    onBlocked();
    await readState();
    logEvent({ event_id: EnumBrazeEventIds.TapBlockPopupOk, peer_id: targetId, report_content: content, screen });
  });
  return block;
}
