import { ChatDto_ChatType } from "@/api/protocol/records/chat";
import { type RoomKeys, useSendMessage } from "@/features/chat/sending/useSendMessage";
import { type UnsentChat, useUnsentChats } from "@/features/chat/sending/useUnsentChats";
import { handleModalVarDismissPop, handleModalVarPop } from "@/ui/popup/confirmPopup";

/** Held beyond the screen: a room may be left and entered again while a photograph is on its way. */
const underWay = new WeakSet<UnsentChat>();

export function useResendMessage(chat: UnsentChat, room: RoomKeys) {
  const { sendText, sendPhoto } = useSendMessage(room);
  const { removeUnsentChats } = useUnsentChats(room.chatRoomId);

  async function resend() {
    handleModalVarDismissPop();
    if (underWay.has(chat)) return;
    underWay.add(chat);
    const outcome = await (chat.chatType === ChatDto_ChatType.IMAGE ? sendPhoto : sendText)(chat.content);
    if (outcome === "sent") removeUnsentChats(chat);
    else underWay.delete(chat);
  }

  function discard() {
    removeUnsentChats(chat);
    handleModalVarDismissPop();
  }

  function onDeleteFailedMessage() {
    if (underWay.has(chat)) return;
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
