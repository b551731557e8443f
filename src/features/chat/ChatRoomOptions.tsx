import { useReactiveVar } from "@apollo/client/react";
import { useState } from "react";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { trackErrorBase } from "@/api/graphql/errorReports";
import { bannedChatRoom, readBanState, useCheckBanState } from "@/features/chat/banState";
import { clearCachedChats, useDeleteChattingRoomMutation } from "@/features/chat/operations";
import { showInTradePopup } from "@/features/chat/report/showInTradePopup";
import { useUnsentChats } from "@/features/chat/sending/useUnsentChats";
import { useBanAndReport } from "@/features/chat/useBanAndReport";
import { isExternalItemSeller } from "@/features/items/marks/partnerSeller";
import { chatPurchaseVar, chatVar } from "@/state/messages/chat";
import { userVar } from "@/state/user/session";
import { useTypedText } from "@/state/writing/typedText";
import { colors } from "@/tokens/colors";
import { bottomModalVar, handleCloseBottomModal } from "@/ui/overlay/bottomModal/bottomModal";
import { handleModalVarPop } from "@/ui/overlay/confirmPopup/confirmPopup";
import type { BottomModalProps } from "@/ui/overlay/contents";
import { useIsLayerOpen } from "@/ui/overlay/layer/useLayer";
import type { ClosePopup } from "@/ui/overlay/popup/centerPopup";
import { showFailureToast } from "@/ui/overlay/popup/showFailure";
import { BottomSheetCTA, BottomSheetCTAList } from "@/ui/overlay/sheet/actions";
import { sendOnce, useSendOnce } from "@/ui/timing/sendOnce";

/** The menu of the open chat room. */
export function ChatRoomOptions({ closeThen }: BottomModalProps) {
  const [{ buyerId, sellerId }] = useState(() => chatVar());
  const peerId = (userVar()?.id === buyerId ? sellerId : buyerId) ?? "";
  const { onUnbanUser } = useBanAndReport(peerId, "chat_room");
  const leaveRoom = useLeaveRoom(peerId);
  useCheckBanState(peerId, true);
  // Users cannot block the partner seller.
  const canOnlyUnblock = isExternalItemSeller(chatPurchaseVar().item?.seller?.id);
  const isBlocked = useReactiveVar(bannedChatRoom) === "BAN_BY_ME";

  const isOpen = useIsLayerOpen();
  const [report] = useSendOnce(async () => {
    const { onClick } = bottomModalVar();
    const state = await readBanState(peerId, true).catch((error) => showFailureToast(error));
    if (!state || !isOpen()) return;
    if (!state.isAvailableUserBan) closeThen(showInTradePopup)();
    else if (typeof onClick === "function") void onClick();
  });

  return (
    <BottomSheetCTAList>
      {canOnlyUnblock || isBlocked ? (
        <BottomSheetCTA btnName="차단 해제하기" marginBottom={10} onPress={closeThen(onUnbanUser)} />
      ) : (
        <BottomSheetCTA btnName="신고 및 차단하기" marginBottom={10} onPress={report} />
      )}
      <BottomSheetCTA btnName="채팅방 나가기" btnColor={colors.red.red800} onPress={leaveRoom} />
    </BottomSheetCTAList>
  );
}

/** Asks whether to leave the room. The values are read before, because the sheet is closed when the user answers. */
function useLeaveRoom(peerId: string) {
  const logEvent = useLogEvent();
  const { mutateAsync: deleteRoom } = useDeleteChattingRoomMutation();
  const { chatRoomIdx, chatRoomId = "", closeRoom } = bottomModalVar().addintionalData ?? {};
  const { deleteChatRooms } = useUnsentChats(chatRoomId);
  const { setText } = useTypedText(`chat/${chatRoomId}`);

  return () => {
    const { itemId } = chatVar();

    const leave = sendOnce(async (_reason: string, close: ClosePopup) => {
      logEvent({ event_id: EnumBrazeEventIds.TapLeaveChatPopupOk, peer_id: peerId, item_id: itemId });
      if (chatRoomIdx) {
        try {
          await deleteRoom({ chatRoomIdx });
        } catch (error) {
          trackErrorBase({ error });
          showFailureToast(error);
          return;
        }
        deleteChatRooms();
        setText("");
        clearCachedChats(chatRoomIdx);
        closeRoom?.();
      }
      close();
    });

    handleModalVarPop({
      open: true,
      category: "ConfirmAndCancel",
      title: "채팅 내용이 모두 삭제됩니다.",
      subtitle: "채팅방을 나가시겠어요?",
      confirmButtonText: "확인",
      onClick: leave,
    });
    handleCloseBottomModal();
  };
}
