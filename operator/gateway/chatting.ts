/*
 * Answers the chat operations by passing each request to the functions of the world and turning
 * the outcome into protocol records. An operation on an existing room gets it from requireRoom
 * with the signed-in user, before it reads or changes anything. Messages are read through
 * chatsFor, which takes the user's id because the two sides of a room can see different messages.
 */
import { ChatDto_ChatType as ChatType } from "@/api/protocol/records/chat";
import { type ChatContents, chatsFor, requireRoom, roomsOf, sourceIdOf, unreadTotal } from "../world/chats";
import { deleteRoom, enterRoom, leaveRoom, openRoom, sendChat } from "../world/chatting";
import { refusal } from "../world/refusal";
import type { Operations } from "./context";
import { pageFor } from "./paging";
import { chatRecord, chatRoomRecord } from "./records/chats";

const CHATS_PER_PAGE = 30;

/**
 * The return type never lets this function stand in the table below, where each entry has to
 * return contents.
 */
function refuseType(): never {
  throw refusal("보낼 수 없는 메시지입니다.");
}

/**
 * The Record type demands an entry for each chat type, so a new type in the protocol fails to
 * compile until it is handled here. JSON messages do appear in rooms, but users cannot send them.
 */
const createContents: Record<ChatType, (content: string) => ChatContents> = {
  [ChatType.TEXT]: (text) => ({ type: "text", text }),
  [ChatType.IMAGE]: (address) => ({ type: "image", address }),
  [ChatType.JSON]: refuseType,
  [ChatType.UNRECOGNIZED]: refuseType,
};

export const chattingOperations = {
  chattingListChatRooms({ nextToken }, context) {
    const page = pageFor({ nextToken }, roomsOf(context.world, context.user));
    return {
      chatRooms: page.entries.map((room) => chatRoomRecord(room, context)),
      nextToken: page.nextToken,
    };
  },

  chattingGetChatRoom: ({ chatRoomIdx }, context) => ({
    chatRoom: chatRoomRecord(requireRoom(context.world, context.user, chatRoomIdx), context),
  }),

  chattingGetChatRoomByResourceId({ resourceId }, context) {
    const room = context.world.chatRooms.all.find((candidate) => sourceIdOf(candidate) === resourceId);
    // When no room belongs to the resource, idx 0 is passed on, which leaves the answer to
    // requireRoom.
    return { chatRoom: chatRoomRecord(requireRoom(context.world, context.user, room?.idx ?? 0), context) };
  },

  chattingCreateChatRoom: ({ purchaseId }, context) => ({
    chatRoom: chatRoomRecord(openRoom(context.world, context.user, purchaseId), context),
  }),

  // Taking user out of the context runs its getter, which throws a refusal for a visitor before
  // the body starts.
  chattingListChats({ chatRoomIdx, nextToken }, { world, user }) {
    const room = requireRoom(world, user, chatRoomIdx);
    // Entering comes before the records are built, so the returned unread counts already include
    // this visit. It runs for every fetched page, so repeating it must change nothing.
    enterRoom(world, room, user);
    const page = pageFor({ nextToken }, chatsFor(room, user.id), CHATS_PER_PAGE);
    return { chats: page.entries.map((chat) => chatRecord(room, chat)), nextToken: page.nextToken };
  },

  chattingGetChat({ chatIdx }, { world, user }) {
    // Searches only the user's own rooms, so a message in somebody else's room gets the same
    // refusal as one that does not exist.
    for (const room of roomsOf(world, user)) {
      const chat = chatsFor(room, user.id).find(({ idx }) => idx === chatIdx);
      if (chat) return { chat: chatRecord(room, chat) };
    }
    throw refusal("찾을 수 없는 메시지입니다.");
  },

  chattingSendChat({ chatRoomIdx, chatType, content }, { world, user }) {
    const room = requireRoom(world, user, chatRoomIdx);
    // The contents are created before sendChat runs, so a refused type leaves the room unchanged.
    sendChat(world, room, user, createContents[chatType](content));
    return { success: true };
  },

  chattingLeftChatRoom({ chatRoomIdx }, { world, user }) {
    leaveRoom(world, requireRoom(world, user, chatRoomIdx), user);
    return { success: true };
  },

  chattingDeleteChatRoom({ chatRoomIdx }, { world, user }) {
    deleteRoom(world, requireRoom(world, user, chatRoomIdx), user);
    return { success: true };
  },

  chattingGetTotalUnreadChatCount: (_request, { world, user }) => ({ unreadCount: unreadTotal(world, user) }),
} satisfies Operations;
