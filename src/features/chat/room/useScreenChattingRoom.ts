import { useReactiveVar } from "@apollo/client/react";
import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useEffect, useState } from "react";
import { type ChatDto, ChatRoomDto_ChattingEnableStatus as EnableStatus } from "@/api/protocol/records/chat";
import { loadUntilDone } from "@/api/recovery";
import { bannedChatRoom, readBanState } from "@/features/chat/banState";
import { messageTypes } from "@/features/chat/messageTypes";
import { useChattingRoomQuery } from "@/features/chat/operations";
import { useGetChatList } from "@/features/chat/room/messages/useGetChatList";
import { useLogRoomOpened } from "@/features/chat/room/useLogRoomOpened";
import { useClearUnread, useLeaveChatRoom, useOpenRoom } from "@/features/chat/room/usePresence";
import { useRoom } from "@/features/chat/room/useRoom";
import { useSendMessage } from "@/features/chat/sending/useSendMessage";
import { useConnection } from "@/platform/network";

export function useScreenChattingRoom() {
  const room = useRoom();
  const { firebaseId, chatRoomIdx, userId, peerId } = room;
  const { data, refetch } = useChattingRoomQuery({ resourceId: firebaseId });
  const record = data?.chatRoom;
  const { chatList, hasFailed, reloadChats, firstPage, isRefetching, onEndReached } = useGetChatList(room);

  useOpenRoom(room);
  useLeaveChatRoom(chatRoomIdx);
  useClearUnread(firebaseId, isRefetching);
  useLogRoomOpened(firstPage?.length);

  // Runs when the room opens and after each fetch of its messages, because the server can be reached then.
  const { checkUnsentChats } = useSendMessage(room);
  // biome-ignore lint/correctness/useExhaustiveDependencies: both only trigger the effect
  useEffect(checkUnsentChats, [userId, isRefetching, checkUnsentChats]);
  const isBlocked = useRoomBans(peerId, record?.chattingEnableStatus === EnableStatus.USER_BAN);

  const [retries, setRetries] = useState(0);
  function reload() {
    setRetries(retries + 1);
    reloadChats();
    void refetch();
  }

  const isReceived = ({ senderId, chatType }: ChatDto) =>
    senderId !== userId || messageTypes[chatType].look === "notice";
  const isMember = record?.participants.some((person) => person.userId === userId);
  return {
    chatList,
    newestReceivedIdx: firstPage && (chatList.find(isReceived)?.idx ?? 0),
    hasFailed,
    retries,
    reload,
    onEndReached,
    checkNoticeFoldable: Boolean(isMember && record?.isSentChat),
    isBlocked,
  };
}

/** Returns whether one of the two users has blocked the other. Checked each time the room comes to the front. */
function useRoomBans(peerId: string, hasPeerLeft: boolean) {
  const state = useReactiveVar(bannedChatRoom);
  // Also after a block is lifted, because the block has priority over this state.
  const isWithdrawn = useConnection() === "connected" && hasPeerLeft && state === "ACTIVE";

  useFocusEffect(
    useCallback(() => {
      if (isWithdrawn) bannedChatRoom("WITHDRAW");
    }, [isWithdrawn]),
  );
  useFocusEffect(useCallback(() => loadUntilDone(() => readBanState(peerId, true)), [peerId]));

  return state === "BAN_BY_ME" || state === "BAN_BY_OTHER";
}
