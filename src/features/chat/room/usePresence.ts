import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useEffect, useId } from "react";
import { beginBanState } from "@/features/chat/banState";
import { useLeftChattingRoomMutation } from "@/features/chat/operations";
import type { Room } from "@/features/chat/room/useRoom";
import { handleConnectChatRoom } from "@/features/chat/sending/failedMessages";
import { onRemoveSystemChatNoti } from "@/features/notifications/tray";
import { useNotiBadge } from "@/features/notifications/useNotiBadge";
import { onAppFocus, onAppState } from "@/platform/appState";
import { useConnection } from "@/platform/network";
import {
  chatPurchaseVar,
  handleChatPurchaseClear,
  handleChatVarUpdate,
  setActiveChatRoom,
} from "@/state/messages/chat";

/** Rooms can lie above each other. The shared chat state belongs to the one that was in front last. */
let frontScreenId: string | undefined;

/** Makes the room the open one while it is in front. */
export function useOpenRoom({ firebaseId, chatRoomIdx, buyerId, sellerId, purchaseId, peerId }: Room) {
  const screenId = useId();

  useFocusEffect(
    useCallback(() => {
      if (frontScreenId !== screenId) beginBanState(peerId);
      frontScreenId = screenId;
      if (chatPurchaseVar().id !== purchaseId) handleChatPurchaseClear();
      handleChatVarUpdate({ firebaseSourceId: firebaseId, chatRoomIdx, buyerId, sellerId });
      handleConnectChatRoom();
      return setActiveChatRoom(firebaseId);
    }, [screenId, firebaseId, chatRoomIdx, buyerId, sellerId, purchaseId, peerId]),
  );

  useEffect(
    () => () => {
      if (frontScreenId === screenId && chatPurchaseVar().id === purchaseId) handleChatPurchaseClear();
    },
    [screenId, purchaseId],
  );
}

/** Tells the server when the person no longer looks, so that further messages stay unread and bring a push. */
export function useLeaveChatRoom(chatRoomIdx: number) {
  const { mutate: tellLeft } = useLeftChattingRoomMutation();

  useFocusEffect(
    useCallback(() => {
      const leave = () => tellLeft({ chatRoomIdx });
      const stopOnIos = onAppState((state) => state === "inactive" && leave());
      const stopOnAndroid = onAppFocus((hasFocus) => !hasFocus && leave());
      return () => {
        stopOnIos();
        stopOnAndroid();
        leave();
      };
    }, [tellLeft, chatRoomIdx]),
  );
}

/** Takes the room out of the tray and the counts. The server has marked it read once its messages were fetched. */
export function useClearUnread(firebaseId: string, isFetching: boolean) {
  const { getNotiCount } = useNotiBadge();
  const isRead = useConnection() === "connected" && !isFetching;

  useFocusEffect(
    useCallback(() => {
      if (isRead) void onRemoveSystemChatNoti(firebaseId).then(getNotiCount);
    }, [isRead, firebaseId, getNotiCount]),
  );
}
