import { useMutation } from "@tanstack/react-query";
import { onGetApiDataSingle, requireAnswer } from "@/api/gateway/client";
import { trackErrorBase } from "@/api/graphql/errorReports";
import type { ChattingDeleteChatRoomRequest } from "@/api/protocol/chatting";

async function onDeleteChatRoom(chattingDeleteChatRoom: ChattingDeleteChatRoomRequest) {
  return requireAnswer(await onGetApiDataSingle({ chattingDeleteChatRoom }), "chattingDeleteChatRoom");
}

/** Leaves a chat room for good. */
export function useDeleteChattingRoomMutation() {
  return useMutation({
    mutationFn: onDeleteChatRoom,
    onError: (error) => trackErrorBase({ error, message: "failed to delete chatting room" }),
  });
}
