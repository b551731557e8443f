/*
 * Declares the request and result schemas for chat rooms and the chats within them: listing,
 * fetching, creating, leaving, deleting, sending and counting unread ones. Each constant built by
 * message() is paired with a type derived from it under the same name. Room and chat contents come
 * from shared records, so these schemas mostly add identifiers and paging tokens around them. A
 * chatRoomIdx leads from a room to its chats, and the nextToken in a list result has the same kind
 * and number as the one in the matching request.
 */
import { message, type RecordOf, repeated } from "@/api/gateway/codec";
import { bool, string, uint32, uint64 } from "@/api/gateway/kinds";
import { ChatDto, ChatDto_ChatType, ChatRoomDto, ChatRoomDto_ChatRoomType } from "./records/chat";
import { StringValue } from "./records/values";

export const protobufPackage = "com.tarvelon.vesk.protocol.external.chatting";

/**
 * The room type is a single value, not a list, so one request names one type. The token is wrapped
 * so that a first page, with no token, can be told from an empty string.
 */
export const ChattingListChatRoomsRequest = message("ChattingListChatRoomsRequest", {
  chatRoomType: [1, ChatRoomDto_ChatRoomType],
  nextToken: [2, StringValue],
});
export type ChattingListChatRoomsRequest = RecordOf<typeof ChattingListChatRoomsRequest>;

export const ChattingListChatRoomsResult = message("ChattingListChatRoomsResult", {
  chatRooms: [1, repeated(ChatRoomDto)],
  nextToken: [2, StringValue],
});
export type ChattingListChatRoomsResult = RecordOf<typeof ChattingListChatRoomsResult>;

/**
 * Rooms are addressed here by a uint64 index. Such values can exceed 2^53 - 1, the largest integer
 * up to which a JavaScript number is exact, so avoid routing them through number arithmetic.
 */
export const ChattingGetChatRoomRequest = message("ChattingGetChatRoomRequest", {
  chatRoomIdx: [1, uint64],
});
export type ChattingGetChatRoomRequest = RecordOf<typeof ChattingGetChatRoomRequest>;

export const ChattingGetChatRoomResult = message("ChattingGetChatRoomResult", {
  chatRoom: [1, ChatRoomDto],
});
export type ChattingGetChatRoomResult = RecordOf<typeof ChattingGetChatRoomResult>;

/**
 * Looks a room up by a string id instead of the numeric index, yet returns the same ChatRoomDto
 * shape, so callers can handle both results alike.
 */
export const ChattingGetChatRoomByResourceIdRequest = message("ChattingGetChatRoomByResourceIdRequest", {
  resourceId: [1, string],
});
export type ChattingGetChatRoomByResourceIdRequest = RecordOf<typeof ChattingGetChatRoomByResourceIdRequest>;

export const ChattingGetChatRoomByResourceIdResult = message("ChattingGetChatRoomByResourceIdResult", {
  chatRoom: [1, ChatRoomDto],
});
export type ChattingGetChatRoomByResourceIdResult = RecordOf<typeof ChattingGetChatRoomByResourceIdResult>;

/**
 * Only a purchase is named; no participants are passed, so they cannot be chosen through this
 * request.
 */
export const ChattingCreateChatRoomRequest = message("ChattingCreateChatRoomRequest", {
  purchaseId: [1, string],
});
export type ChattingCreateChatRoomRequest = RecordOf<typeof ChattingCreateChatRoomRequest>;

export const ChattingCreateChatRoomResult = message("ChattingCreateChatRoomResult", {
  chatRoom: [1, ChatRoomDto],
});
export type ChattingCreateChatRoomResult = RecordOf<typeof ChattingCreateChatRoomResult>;

/**
 * Has the same single field as the delete request below, so the message name is what tells the two
 * operations apart.
 */
export const ChattingLeftChatRoomRequest = message("ChattingLeftChatRoomRequest", {
  chatRoomIdx: [1, uint64],
});
export type ChattingLeftChatRoomRequest = RecordOf<typeof ChattingLeftChatRoomRequest>;

export const ChattingDeleteChatRoomRequest = message("ChattingDeleteChatRoomRequest", {
  chatRoomIdx: [1, uint64],
});
export type ChattingDeleteChatRoomRequest = RecordOf<typeof ChattingDeleteChatRoomRequest>;

export const ChattingLeftChatRoomResult = message("ChattingLeftChatRoomResult", {
  success: [1, bool],
});
export type ChattingLeftChatRoomResult = RecordOf<typeof ChattingLeftChatRoomResult>;

export const ChattingDeleteChatRoomResult = message("ChattingDeleteChatRoomResult", {
  success: [1, bool],
});
export type ChattingDeleteChatRoomResult = RecordOf<typeof ChattingDeleteChatRoomResult>;

/**
 * An empty field map is deliberate input to message(): the call has no parameters but still gets a
 * schema and a type like the others.
 */
export const ChattingGetTotalUnreadChatCountRequest = message("ChattingGetTotalUnreadChatCountRequest", {});
export type ChattingGetTotalUnreadChatCountRequest = RecordOf<typeof ChattingGetTotalUnreadChatCountRequest>;

export const ChattingGetTotalUnreadChatCountResult = message("ChattingGetTotalUnreadChatCountResult", {
  unreadCount: [1, uint32],
});
export type ChattingGetTotalUnreadChatCountResult = RecordOf<typeof ChattingGetTotalUnreadChatCountResult>;

/**
 * Text and image share one flat message, with chatType beside them. Both content and imageId are
 * plain strings, so the schema itself does not force one of them to be filled for a given type.
 */
export const ChattingSendChatRequest = message("ChattingSendChatRequest", {
  content: [1, string],
  chatRoomIdx: [2, uint64],
  chatType: [3, ChatDto_ChatType],
  imageId: [4, string],
});
export type ChattingSendChatRequest = RecordOf<typeof ChattingSendChatRequest>;

/**
 * Reports success only and carries no chat or index; a caller that needs the stored chat has to
 * read it through the list or get messages.
 */
export const ChattingSendChatResult = message("ChattingSendChatResult", {
  success: [1, bool],
});
export type ChattingSendChatResult = RecordOf<typeof ChattingSendChatResult>;

/**
 * The token is field 2 in both the request and the result, but the result's field 1 holds the
 * chats rather than the room index.
 */
export const ChattingListChatsRequest = message("ChattingListChatsRequest", {
  chatRoomIdx: [1, uint64],
  nextToken: [2, StringValue],
});
export type ChattingListChatsRequest = RecordOf<typeof ChattingListChatsRequest>;

export const ChattingListChatsResult = message("ChattingListChatsResult", {
  chats: [1, repeated(ChatDto)],
  nextToken: [2, StringValue],
});
export type ChattingListChatsResult = RecordOf<typeof ChattingListChatsResult>;

export const ChattingGetChatRequest = message("ChattingGetChatRequest", {
  chatIdx: [1, uint64],
});
export type ChattingGetChatRequest = RecordOf<typeof ChattingGetChatRequest>;

export const ChattingGetChatResult = message("ChattingGetChatResult", {
  chat: [1, ChatDto],
});
export type ChattingGetChatResult = RecordOf<typeof ChattingGetChatResult>;
