import { useState } from "react";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import type { PurchaseStatusEnum } from "@/api/graphql/enums";
import { BtnHeaderOptionBlack } from "@/assets/icons/header";
import { PopUpReport } from "@/features/chat/report/PopUpReport";
import { showInTradePopup } from "@/features/chat/report/showInTradePopup";
import { useRoom, useRoomPurchase } from "@/features/chat/room/useRoom";
import { useCloseScreen } from "@/navigation/unfinished/useCloseScreen";
import { hideKeyboard } from "@/platform/keyboard";
import { HeaderCommon } from "@/ui/header/HeaderCommon";
import { bottomModalVar, handleCloseBottomModal, handleOpenBottomModal } from "@/ui/overlay/bottomModal/bottomModal";

const screen = EnumAmplitudeReferral.ChatRoom;
const isOnPurchasingItem = (status?: PurchaseStatusEnum) =>
  status === "PAID" || status === "ON_DELIVERY" || status === "ACCEPTED";

export function ChatRoomHeader() {
  const { nickname, peerId, openReportModal, setOpenReportModal, handleOpenReportModal } = useChatRoomHeader();

  return (
    <>
      <HeaderCommon
        title={nickname}
        rightIcon={<BtnHeaderOptionBlack />}
        rightLabel="더보기"
        rightAction={handleOpenReportModal}
      />
      <PopUpReport open={openReportModal} setter={setOpenReportModal} userId={peerId} screen={screen} />
    </>
  );
}

function useChatRoomHeader() {
  const { nickname, peerId, chatRoomId, chatRoomIdx } = useRoom();
  const { status, item } = useRoomPurchase();
  const logEvent = useLogEvent();
  const closeRoom = useCloseScreen();
  const [openReportModal, setOpenReportModal] = useState(false);

  function offerToBlock() {
    handleCloseBottomModal();
    if (isOnPurchasingItem(status)) return showInTradePopup();
    setOpenReportModal(true);
    logEvent({ event_id: EnumBrazeEventIds.TapBlock, item_id: item?.id, peer_id: peerId, screen });
  }

  function handleOpenReportModal() {
    if (bottomModalVar().open) return;
    hideKeyboard();
    handleOpenBottomModal("ChatRoomOption", offerToBlock, chatRoomId, { chatRoomIdx, chatRoomId, closeRoom });
  }

  return { nickname, peerId, openReportModal, setOpenReportModal, handleOpenReportModal };
}
