import { useReactiveVar } from "@apollo/client/react";
import { useState } from "react";
import graphqlClient from "@/api/graphql/client";
import { GET_CHAT_DIABLED_INFO } from "@/api/graphql/documents/chat";
import { sendError } from "@/api/graphql/errorReports";
import { EnumResolverName } from "@/api/graphql/resolverNames";
import { bannedChatRoom, readBanState } from "@/features/chat/banState";
import { getClientSideItemStatus } from "@/features/chat/itemStatus";
import { getChatPlaceholder, lockReason } from "@/features/chat/room/input/inputLock";
import { useRoom, useRoomPurchase } from "@/features/chat/room/useRoom";
import { useSendMessage } from "@/features/chat/sending/useSendMessage";
import { unsentText, useUnsentChats } from "@/features/chat/sending/useUnsentChats";
import { readConnection, useConnection } from "@/platform/network";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { chatPurchaseVar, handleChatPurchase } from "@/state/messages/chat";
import { useTypedText } from "@/state/writing/typedText";
import { useWatchScreen } from "@/ui/overlay/layer/useWatchScreen";
import { showRequestFailedToast } from "@/ui/overlay/toast/toast";
import { useSendOnce } from "@/ui/timing/sendOnce";

async function readChatInfo(purchaseId: string) {
  try {
    const request = { query: GET_CHAT_DIABLED_INFO, variables: { purchaseId }, fetchPolicy: "network-only" } as const;
    const { data } = await graphqlClient.query(request);
    return (await readConnection()) === "connected" ? data?.userGetPurchaseChatInfoResult : undefined;
  } catch (error) {
    sendError(EnumResolverName.userGetPurchaseChatInfoResult, error);
    return undefined;
  }
}

/**
 * Returns whether the user may write, and a function that asks the servers again. It resolves to undefined, and changes
 * nothing, if the check fails.
 */
function useWriteAccess() {
  const { purchaseId, peerId, myRole } = useRoom();
  const { item, penalty } = useRoomPurchase();
  const ban = useReactiveVar(bannedChatRoom);
  const [checked, setChecked] = useState({ canceled: false, deleted: false, expired: false });

  async function checkIsOpen(): Promise<boolean | undefined> {
    const info = await readChatInfo(purchaseId);
    if (!info) return undefined;
    const canceled = Boolean(info.isPenalized);
    const deleted = getClientSideItemStatus(info.itemStatus, canceled) === "DELETED";
    const expired = (myRole === "Buyer" ? info.sellerStatus : info.buyerStatus) !== "ACTIVE";
    setChecked({ canceled, deleted, expired });

    const purchase = chatPurchaseVar();
    if (purchase.id === purchaseId && purchase.item) {
      const status = info.itemStatus;
      handleChatPurchase({ status: info.purchaseStatus, penalty: canceled, item: { ...purchase.item, status } });
    }
    if (canceled || deleted || expired) return false;

    const bans = await readBanState(peerId, true).catch(() => undefined);
    if (!bans) return undefined;
    return !bans.isUserBannedTarget && !bans.isTargetBannedUser;
  }

  const state = {
    ban,
    isDeleted: checked.deleted || getClientSideItemStatus(item?.status, Boolean(penalty)) === "DELETED",
    isPenalized: checked.canceled || Boolean(penalty),
    isExpired: checked.expired,
  };
  return { inputDisabled: lockReason(state) !== undefined, placeholder: getChatPlaceholder(state), checkIsOpen };
}

export function useChatInput() {
  const room = useRoom();
  const { firebaseId, chatRoomId, chatRoomIdx } = room;
  const navigate = useTypeCastedNavigate();
  const watchScreen = useWatchScreen();
  const isOffline = useConnection() === "disconnected";
  const { inputDisabled, placeholder, checkIsOpen } = useWriteAccess();
  const { send } = useSendMessage(room);
  const { setUnsentChats } = useUnsentChats(chatRoomId);
  const typed = useTypedText(`chat/${chatRoomId}`);
  const { setText } = typed;
  // In a locked room, the placeholder gives the reason.
  const text = inputDisabled ? "" : typed.text;

  /** Returns nothing, because the button must not wait for the answer: the next message can be sent at once. */
  function onTapSendMessage() {
    const chat = unsentText(text);
    setText("");
    if (isOffline) setUnsentChats([chat]);
    else void send([chat]).then((isSent) => isSent || checkIsOpen());
  }

  const [moveGalleryScreen] = useSendOnce(async () => {
    const isStillInFront = watchScreen();
    const isOpen = await checkIsOpen();
    if (!isStillInFront()) return;
    if (isOpen === undefined) showRequestFailedToast();
    if (isOpen) navigate("ScreenChatImageGallery", { firebaseId, chatRoomId, chatRoomIdx });
  });

  const btnDisabled = inputDisabled || text.trim() === "";
  return { text, setText, placeholder, inputDisabled, btnDisabled, checkIsOpen, onTapSendMessage, moveGalleryScreen };
}
