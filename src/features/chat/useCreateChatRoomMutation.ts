import { useMutation } from "@tanstack/react-query";
import { onGetApiDataSingle, requireAnswer } from "@/api/gateway/client";
import { trackErrorBase } from "@/api/graphql/errorReports";
import type { ChattingCreateChatRoomRequest } from "@/api/protocol/chatting";

export async function onCreateChatRoom(chattingCreateChatRoom: ChattingCreateChatRoomRequest) {
  return requireAnswer(await onGetApiDataSingle({ chattingCreateChatRoom }), "chattingCreateChatRoom");
}

/** Opens the chat room of a purchase, or finds the one that it has. */
export function useCreateChatRoomMutation() {
  return useMutation({
    mutationFn: onCreateChatRoom,
    onError: (error) => trackErrorBase({ error, message: "failed to create chat room" }),
  });
}
