import { message, type RecordOf, repeated } from "@/api/gateway/codec";
import { converters, enumeration, type ValueOf } from "@/api/gateway/enumeration";
import { bool, string, uint32, uint64 } from "@/api/gateway/kinds";
import { ItemDto } from "./item";
import { PurchaseDto } from "./purchase";

export const protobufPackage = "com.tarvelon.vesk.protocol.external";

export const ChatRoomDto_Role = enumeration({ BUYER: 0, SELLER: 1 });
export type ChatRoomDto_Role = ValueOf<typeof ChatRoomDto_Role>;
export const [chatRoomDto_RoleFromJSON, chatRoomDto_RoleToJSON] = converters(ChatRoomDto_Role);

export const ChatRoomDto_Participant = message("ChatRoomDto_Participant", {
  userId: [1, string],
  nickname: [2, string],
  role: [3, ChatRoomDto_Role],
  profileImageUrl: [4, string],
});
export type ChatRoomDto_Participant = RecordOf<typeof ChatRoomDto_Participant>;

export const ChatDto_ChatType = enumeration({ TEXT: 0, IMAGE: 1, JSON: 2 });
export type ChatDto_ChatType = ValueOf<typeof ChatDto_ChatType>;
export const [chatDto_ChatTypeFromJSON, chatDto_ChatTypeToJSON] = converters(ChatDto_ChatType);

export const ChatDto = message("ChatDto", {
  idx: [1, uint64],
  id: [2, string],
  senderId: [3, string],
  content: [4, string],
  jsonContent: [5, string],
  unreadChatUserCount: [6, uint32],
  sentAt: [7, uint64],
  isChatHiddenKeyword: [8, bool],
  chatType: [9, ChatDto_ChatType],
});
export type ChatDto = RecordOf<typeof ChatDto>;

export const ChatRoomDto_ChattingEnableStatus = enumeration({ ENABLE: 0, PURCHASE_PENALTY: 1, USER_BAN: 2 });
export type ChatRoomDto_ChattingEnableStatus = ValueOf<typeof ChatRoomDto_ChattingEnableStatus>;
export const [chatRoomDto_ChattingEnableStatusFromJSON, chatRoomDto_ChattingEnableStatusToJSON] = converters(
  ChatRoomDto_ChattingEnableStatus,
);

export const ChatRoomDto = message("ChatRoomDto", {
  idx: [1, uint64],
  id: [2, string],
  targetId: [3, string],
  participants: [4, repeated(ChatRoomDto_Participant)],
  lastSentChat: [5, ChatDto],
  item: [6, ItemDto],
  chattingEnableStatus: [7, ChatRoomDto_ChattingEnableStatus],
  purchase: [8, PurchaseDto],
  firebaseRealtimeSourceId: [9, string],
  isAllRead: [10, bool],
  isSentChat: [11, bool],
});
export type ChatRoomDto = RecordOf<typeof ChatRoomDto>;

export const ChatRoomDto_ChatRoomType = enumeration({ PURCHASE: 0, ITEM: 1 });
export type ChatRoomDto_ChatRoomType = ValueOf<typeof ChatRoomDto_ChatRoomType>;
export const [chatRoomDto_ChatRoomTypeFromJSON, chatRoomDto_ChatRoomTypeToJSON] = converters(ChatRoomDto_ChatRoomType);
