import { useFocusEffect } from "@react-navigation/native";
import { useQueryClient } from "@tanstack/react-query";
import { useCallback } from "react";
import { isRecord } from "@/api/isRecord";
import type { ChattingListChatRoomsResult } from "@/api/protocol/chatting";
import { appConfig } from "@/config/appConfig";
import { chatRoomsKey, useChattingListChatRoomsQuery, useGetChatRoomMutation } from "@/features/chat/operations";
import { onRealtimeChildChanged, onRealtimeValue } from "@/platform/realtime";
import { mapPages } from "@/state/serverLists/usePagedList";

const { PATH_CHAT, PATH_LIST } = appConfig.FIREBASE;

export function useChatRoomList(userId: string) {
  const { items, isLoading, hasFailed, reload, loadMore } = useChattingListChatRoomsQuery();
  useListSignal(items.length > 0 ? userId : undefined);
  useRoomSignals(items.map((room) => room.firebaseRealtimeSourceId).join("\n"));
  return { chatListData: items, isLoading, hasFailed, reload, onEndReachCallback: loadMore };
}

/** Every signal reloads the list, also the first: it may be about a room that was created after the list was loaded. */
function useListSignal(userId?: string) {
  const client = useQueryClient();

  useFocusEffect(
    useCallback(() => {
      if (!userId) return;
      return onRealtimeValue(`${PATH_LIST}/${userId}`, () => void client.refetchQueries({ queryKey: chatRoomsKey }));
    }, [client, userId]),
  );
}

/**
 * A change in one room reloads only its row. The source ids are joined into one text, so that equal lists compare as
 * equal.
 */
function useRoomSignals(sourceIds: string) {
  const client = useQueryClient();
  const { mutateAsync: getChatRoom } = useGetChatRoomMutation();

  useFocusEffect(
    useCallback(() => {
      async function refreshRow(last: unknown) {
        const chatRoomIdx = isRecord(last) && Number(last.chatRoomIdx);
        const answer = chatRoomIdx ? await getChatRoom({ chatRoomIdx }).catch(() => undefined) : undefined;
        const updatedRoom = answer?.chatRoom;
        if (!updatedRoom) return;
        const withRow = (page: ChattingListChatRoomsResult) => ({
          ...page,
          chatRooms: page.chatRooms.map((room) => (room.idx === chatRoomIdx ? updatedRoom : room)),
        });
        client.setQueryData(chatRoomsKey, mapPages(withRow));
      }

      const ids = sourceIds.split("\n").filter(Boolean);
      const stops = ids.map((id) => onRealtimeChildChanged(`${PATH_CHAT}/${id}`, refreshRow));
      return () => {
        for (const stop of stops) stop();
      };
    }, [client, getChatRoom, sourceIds]),
  );
}
