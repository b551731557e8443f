import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useEffect, useId } from "react";
import { resetBanState } from "@/features/chat/banState";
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

/** Several rooms can be open above each other. The shared chat state belongs to the one that was in front last. */
let frontScreenId: string | undefined;

/** Stores the room in the shared chat state while it is in front. */
export function useOpenRoom({ firebaseId, chatRoomIdx, buyerId, sellerId, purchaseId, peerId }: Room) {
  const screenId = useId();

  useFocusEffect(
    useCallback(() => {
      if (frontScreenId !== screenId) resetBanState(peerId);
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

/** Tells the server when the user stops looking at the room, so that new messages stay unread and send a push. */
export function useLeaveChatRoom(chatRoomIdx: number) {
  const { mutate: leaveRoom } = useLeftChattingRoomMutation();

  useFocusEffect(
    useCallback(() => {
      const leave = () => leaveRoom({ chatRoomIdx });
      const stopOnIos = onAppState((state) => state === "inactive" && leave());
      const stopOnAndroid = onAppFocus((hasFocus) => !hasFocus && leave());
      return () => {
        stopOnIos();
        stopOnAndroid();
        leave();
      };
    }, [leaveRoom, chatRoomIdx]),
  );
}

/**
 * Removes the room's notifications and unread counts. The server marks a room as read when its messages are fetched.
 */
export function useClearUnread(firebaseId: string, isFetching: boolean) {
  const { getNotiCount } = useNotiBadge();
  const isRead = useConnection() === "connected" && !isFetching;

  useFocusEffect(
    useCallback(() => {
      if (isRead) void onRemoveSystemChatNoti(firebaseId).then(getNotiCount);
    }, [isRead, firebaseId, getNotiCount]),
  );
}
