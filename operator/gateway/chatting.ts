import { ChatDto_ChatType as ChatType } from "@/api/protocol/records/chat";
import { chatsFor, needRoom, roomsOf, sourceIdOf, unreadTotal } from "../world/chats";
import { deleteRoom, enterRoom, leaveRoom, openRoom, sendChat } from "../world/chatting";
import { pageOf } from "../world/pages";
import { Refusal } from "../world/refusal";
import type { Operations } from "./context";
import { chatRecord, chatRoomRecord } from "./records/chats";
import { optional } from "./records/values";

const ROOMS_ON_A_PAGE = 20;
const CHATS_ON_A_PAGE = 30;

export const chattingOperations = {
  chattingListChatRooms({ nextToken }, context) {
    const page = pageOf(roomsOf(context.world, context.user), ROOMS_ON_A_PAGE, nextToken?.value);
    return {
      chatRooms: page.entries.map((room) => chatRoomRecord(room, context)),
      nextToken: optional(page.nextToken),
    };
  },

  chattingGetChatRoom: ({ chatRoomIdx }, context) => ({
    chatRoom: chatRoomRecord(needRoom(context.world, context.user, chatRoomIdx), context),
  }),

  chattingGetChatRoomByResourceId({ resourceId }, context) {
    const room = context.world.chatRooms.all.find((candidate) => sourceIdOf(candidate) === resourceId);
    return { chatRoom: chatRoomRecord(needRoom(context.world, context.user, room?.idx ?? 0), context) };
  },

  chattingCreateChatRoom: ({ purchaseId }, context) => ({
    chatRoom: chatRoomRecord(openRoom(context.world, context.user, purchaseId), context),
  }),

  chattingListChats({ chatRoomIdx, nextToken }, { world, user }) {
    const room = needRoom(world, user, chatRoomIdx);
    enterRoom(world, room, user);
    const page = pageOf(chatsFor(room, user.id), CHATS_ON_A_PAGE, nextToken?.value);
    return { chats: page.entries.map((chat) => chatRecord(room, chat)), nextToken: optional(page.nextToken) };
  },

  chattingGetChat({ chatIdx }, { world, user }) {
    for (const room of roomsOf(world, user)) {
      const chat = chatsFor(room, user.id).find(({ idx }) => idx === chatIdx);
      if (chat) return { chat: chatRecord(room, chat) };
    }
    throw new Refusal("BAD_REQUEST", "찾을 수 없는 메시지입니다.");
  },

  chattingSendChat({ chatRoomIdx, chatType, content }, { world, user }) {
    const room = needRoom(world, user, chatRoomIdx);
    const isImage = chatType === ChatType.IMAGE;
    sendChat(world, room, user, isImage ? { type: "image", address: content } : { type: "text", text: content });
    return { success: true };
  },

  chattingLeftChatRoom({ chatRoomIdx }, { world, user }) {
    leaveRoom(world, needRoom(world, user, chatRoomIdx), user);
    return { success: true };
  },

  chattingDeleteChatRoom({ chatRoomIdx }, { world, user }) {
    deleteRoom(world, needRoom(world, user, chatRoomIdx), user);
    return { success: true };
  },

  chattingGetTotalUnreadChatCount: (_request, { world, user }) => ({ unreadCount: unreadTotal(world, user) }),
} satisfies Operations;
