/*
 * Turns a chat room and its chats into the partial protocol records the gateway answers with.
 * `chatRoomRecord` gathers the purchase, the item and both members from the world, and uses
 * `chatRecord` for the latest chat, which in turn takes the fields that depend on the kind of
 * message from `contentsRecord`. A room is described from the viewpoint of `context.user`, because
 * the latest chat and the read state are looked up with that user's id.
 */
import type { PartOf } from "@/api/gateway/codec";
import {
  type ChatDto,
  type ChatRoomDto,
  ChatDto_ChatType as ChatType,
  ChatRoomDto_ChattingEnableStatus as EnableStatus,
  ChatRoomDto_Role as Role,
} from "@/api/protocol/records/chat";
import { type Chat, type ChatContents, type ChatRoom, chatsFor, sourceIdOf, unreadCount } from "../../world/chats";
import { imageAddress } from "../../world/images";
import type { GatewayContext } from "../context";
import { itemRecord } from "./items";
import { purchaseRecord } from "./purchases";

/**
 * There is no default case, so under strict type checks a new kind of `ChatContents` fails to
 * compile until it gets a case here.
 */
function contentsRecord(contents: ChatContents): PartOf<ChatDto> {
  switch (contents.type) {
    case "text":
      return { chatType: ChatType.TEXT, content: contents.text };
    case "image":
      return { chatType: ChatType.IMAGE, content: contents.address };
    case "notice": {
      const { title, description, isForSenderOnly } = contents;
      return {
        chatType: ChatType.JSON,
        jsonContent: JSON.stringify({ title, description }),
        isChatHiddenKeyword: isForSenderOnly,
      };
    }
  }
}

export function chatRecord({ buyerId, sellerId, readUpTo }: ChatRoom, chat: Chat): PartOf<ChatDto> {
  const { idx, id, senderId, sentAt, contents } = chat;
  // The sender is left out of the unread count. With `idx` 5, a member who has read up to 4 counts
  // and one at 5 does not; a member without an entry counts as having read up to 0.
  const others = [buyerId, sellerId].filter((userId) => userId !== senderId);
  return {
    ...contentsRecord(contents),
    idx,
    id,
    senderId,
    sentAt,
    unreadChatUserCount: others.filter((userId) => (readUpTo[userId] ?? 0) < idx).length,
  };
}

function participant(userId: string, role: Role, { world }: GatewayContext) {
  const { nickname, profileImage } = world.users.getOrThrow(userId);
  return { userId, nickname, role, profileImageUrl: profileImage && imageAddress(world.origin, profileImage) };
}

export function chatRoomRecord(room: ChatRoom, context: GatewayContext): PartOf<ChatRoomDto> {
  const { world, user } = context;
  const purchase = world.purchases.getOrThrow(room.purchaseId);
  const members = [room.buyerId, room.sellerId].map((id) => world.users.getOrThrow(id));
  // Takes the first entry as the latest, so this relies on `chatsFor` listing the newest chat
  // first. An empty list leaves `lastSentChat` undefined.
  const [latest] = chatsFor(room, user.id);
  // A purchase that closed without a penalty keeps the chat enabled. A member who is not ACTIVE
  // outranks both outcomes below.
  const isClosed = purchase.status === "CLOSED" && purchase.penalty;
  return {
    idx: room.idx,
    id: room.id,
    targetId: room.purchaseId,
    participants: [participant(room.buyerId, Role.BUYER, context), participant(room.sellerId, Role.SELLER, context)],
    lastSentChat: latest && chatRecord(room, latest),
    item: itemRecord(world.items.getOrThrow(purchase.itemId), context),
    purchase: purchaseRecord(world, purchase),
    chattingEnableStatus: members.some(({ status }) => status !== "ACTIVE")
      ? EnableStatus.USER_BAN
      : EnableStatus[isClosed ? "PURCHASE_PENALTY" : "ENABLE"],
    firebaseRealtimeSourceId: sourceIdOf(room),
    isAllRead: unreadCount(room, user.id) === 0,
    isSentChat: room.chats.length > 0,
  };
}
