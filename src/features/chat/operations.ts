import { useMutation, useQuery } from "@tanstack/react-query";
import { askGateway, type OperationKey, type RequestOf } from "@/api/gateway/client";
import { trackErrorBase } from "@/api/graphql/errorReports";
import { ChatRoomDto_ChatRoomType } from "@/api/protocol/records/chat";
import { type CursorPageParam, getNextCursorPageParam } from "@/state/serverLists/cursor";
import { queryClient } from "@/state/serverLists/queryClient";
import { queryKeys } from "@/state/serverLists/queryKeys";
import { usePagedList } from "@/state/serverLists/usePagedList";

/** The gateway's client has tried again already, and nothing waits for a network to come back. */
const atOnce = { networkMode: "always", retry: false } as const;

function useChatting<Key extends OperationKey>(operation: Key, message: string) {
  return useMutation({
    ...atOnce,
    mutationFn: (request: RequestOf<Key>) => askGateway(operation, request),
    onError: (error) => trackErrorBase({ error, message }),
  });
}

/** Opens the chat room of a purchase, or finds the one that it has. */
export const useCreateChatRoomMutation = () => useChatting("chattingCreateChatRoom", "failed to create chat room");
export const useGetChatRoomMutation = () => useChatting("chattingGetChatRoom", "failed to get chat room");
export const useChattingGetChatMutation = () => useChatting("chattingGetChat", "failed to get chat");
export const useSendChatMutation = () => useChatting("chattingSendChat", "failed to send chat");
/** Says that one no longer looks at the room. */
export const useLeftChattingRoomMutation = () => useChatting("chattingLeftChatRoom", "failed to leave chatting room");
/** Leaves a room for good. */
export const useDeleteChattingRoomMutation = () =>
  useChatting("chattingDeleteChatRoom", "failed to delete chatting room");

export function useChattingRoomQuery(request: { resourceId: string }) {
  return useQuery({
    ...atOnce,
    queryKey: queryKeys.chats.chatRoom(request),
    queryFn: () => askGateway("chattingGetChatRoomByResourceId", request),
  });
}

/** Newest first. Asking for them is how the server learns that one has entered the room. */
export function useChattingListChats(request: { chatRoomIdx: number }) {
  return usePagedList({
    ...atOnce,
    queryKey: queryKeys.chats.chats(request),
    fetchPage: (cursor?: CursorPageParam) => askGateway("chattingListChats", { ...request, ...cursor }),
    nextCursor: getNextCursorPageParam,
    itemsOf: (page) => page.chats,
    idOf: (chat) => chat.idx,
    // A covered room would count as entered.
    refetchOnWindowFocus: false,
    refetchOnReconnect: false,
  });
}

/** Whoever comes back to a room that was left for good is not shown what it held. */
export function forgetChats(chatRoomIdx: number) {
  queryClient.setQueryData(queryKeys.chats.chats({ chatRoomIdx }), { pages: [], pageParams: [] });
}

const purchaseRooms = { chatRoomType: ChatRoomDto_ChatRoomType.PURCHASE };
export const chatRoomsKey = queryKeys.chats.chatRooms(purchaseRooms);

export function useChattingListChatRoomsQuery() {
  return usePagedList({
    ...atOnce,
    queryKey: chatRoomsKey,
    fetchPage: (cursor?: CursorPageParam) => askGateway("chattingListChatRooms", { ...purchaseRooms, ...cursor }),
    nextCursor: getNextCursorPageParam,
    itemsOf: (page) => page.chatRooms,
    idOf: (room) => room.idx,
  });
}
