import type { RoomKeys } from "@/features/chat/sending/findSentChat";
import { useSendMessage } from "@/features/chat/sending/useSendMessage";
import { type UnsentChat, useUnsentChats } from "@/features/chat/sending/useUnsentChats";
import { handleModalVarDismissPop, handleModalVarPop } from "@/ui/overlay/confirmPopup/confirmPopup";

export function useResendMessage(chat: UnsentChat, room: RoomKeys) {
  const { sendUnsent } = useSendMessage(room);
  const { removeUnsentChats } = useUnsentChats(room.chatRoomId);

  function resend() {
    handleModalVarDismissPop();
    void sendUnsent([chat]);
  }

  function discard() {
    removeUnsentChats(chat);
    handleModalVarDismissPop();
  }

  function onDeleteFailedMessage() {
    handleModalVarPop({
      open: true,
      category: "ConfirmAndCancel",
      title: "",
      subtitle: "재전송 하시겠습니까?",
      confirmButtonText: "재전송",
      cancelButtonText: "삭제",
      onClick: resend,
      onClickCancel: discard,
    });
  }

  return { onDeleteFailedMessage };
}
