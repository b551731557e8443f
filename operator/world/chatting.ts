/*
 * Runs the chats of purchases: it changes rooms in the world, then publishes their state as
 * realtime data. openRoom has to come first, since the other functions work on an existing room.
 * sendChat stores a message, then either marks it as read for a partner who is in the room or
 * pushes a notification. `presentUserIds`, filled by enterRoom and emptied by leaveRoom, decides
 * between the two. Read and deletion marks are message numbers, so they depend on numbers that
 * rise.
 */
import {
  type Chat,
  type ChatContents,
  type ChatRoom,
  isMember,
  lastIdx,
  partnerIdOf,
  sourceIdOf,
  unreadCount,
} from "./chats";
import { newId } from "./ids";
import { type Item, isSentByShop } from "./items";
import { pictureOfItem } from "./notifications";
import type { Purchase } from "./purchases";
import { refusal } from "./refusal";
import type { User } from "./users";
import type { World } from "./world";

/** Returns the purchase's room, and creates it on the first request. */
export function openRoom(world: World, user: User, purchaseId: string): ChatRoom {
  const { buyerId, itemId } = world.purchases.getOrThrow(purchaseId);
  const item = world.items.getOrThrow(itemId);
  const room: ChatRoom = world.chatRooms.all.find((candidate) => candidate.purchaseId === purchaseId) ?? {
    id: newId("CR"),
    idx: world.chatRooms.size + 1,
    purchaseId,
    buyerId,
    sellerId: item.sellerId,
    chats: [],
    presentUserIds: new Set(),
    readUpTo: {},
    deletedUpTo: {},
  };
  // The new room is not in the world yet, so a refused user leaves no room behind.
  if (!isMember(room, user.id)) throw refusal("구매자와 판매자만 채팅할 수 있습니다.");
  // Must run before the `add` below: only a new room is still unknown here, so each room raises
  // the item's count once.
  if (!world.chatRooms.get(room.id)) item.chatCount += 1;
  return world.chatRooms.add(room);
}

/** Called whenever a user fetches the messages, because the app sends no request for entering. */
export function enterRoom(world: World, room: ChatRoom, user: User): void {
  // Fetches without unread messages publish nothing here. Otherwise each fetch would change the
  // realtime data, which makes the apps fetch again.
  if (unreadCount(room, user.id) > 0) {
    room.readUpTo[user.id] = lastIdx(room);
    publishRoomState(world, room);
  }
  if (room.presentUserIds.has(user.id)) return;
  room.presentUserIds.add(user.id);
  world.outside.realtime.set(`/chat/${sourceIdOf(room)}/last/joinedUserId`, user.id);
}

/** Clears `joinedUserId`, so that the other user's app sees a change when this user enters again. */
export function leaveRoom(world: World, room: ChatRoom, user: User): void {
  const { realtime } = world.outside;
  const joinedPath = `/chat/${sourceIdOf(room)}/last/joinedUserId`;
  room.presentUserIds.delete(user.id);
  // The other user may have entered later and own this value, so only the user's own id is
  // cleared.
  if (realtime.get(joinedPath) === user.id) realtime.set(joinedPath, "");
}

export function deleteRoom(world: World, room: ChatRoom, user: User): void {
  // Keeps the messages for the partner and hides them from this user. With a mark of 12, message
  // 13 brings the room back into the user's list.
  room.deletedUpTo[user.id] = lastIdx(room);
  leaveRoom(world, room, user);
  world.outside.realtime.set(`/list/${user.id}`, Date.now());
}

/** Matches phone and bank account numbers, which suggest a trade outside the shop. */
const CONTACT = /\d{2,6}[- ]?\d{3,6}[- ]?\d{4,}/;

const WARNING: ChatContents = {
  type: "notice",
  title: "안전하게 거래하세요",
  description: ["연락처나 계좌번호로 직접 거래하면 보호받을 수 없습니다.", "결제는 꼭 앱에서 해 주세요."],
  isForSenderOnly: true,
};

export function sendChat(world: World, room: ChatRoom, sender: User, contents: ChatContents): void {
  const partner = world.users.getOrThrow(partnerIdOf(room, sender.id));
  // A ban in either direction stops the chat for both.
  if (partner.bannedUserIds.has(sender.id) || sender.bannedUserIds.has(partner.id)) {
    throw refusal("차단한 회원과는 채팅할 수 없습니다.");
  }
  const chat = addChat(world, room, sender.id, contents);
  // "010-1234-5678" matches, with or without hyphens. A match needs at least nine digits, so a
  // price such as 1250000 passes. The message itself is still sent, and the warning follows it.
  if (contents.type === "text" && CONTACT.test(contents.text)) addChat(world, room, sender.id, WARNING);

  // Comes after the warning, so the mark covers both messages, and before publishing, so the
  // published unread counts are up to date.
  if (room.presentUserIds.has(partner.id)) room.readUpTo[partner.id] = lastIdx(room);
  else pushChat(world, room, chat, partner);
  publishRoomState(world, room);
}

function nextStep({ transactionType }: Purchase, item: Item): string {
  if (transactionType === "DIRECT") return "약속한 곳에서 만나 거래해 주세요.";
  return isSentByShop(item) ? "베스크가 상품을 보내 드려요." : "판매자는 48시간 안에 상품을 보내 주세요.";
}

export const paidNotice = (purchase: Purchase, item: Item): ChatContents => ({
  type: "notice",
  title: "결제가 완료되었습니다",
  description: [nextStep(purchase, item), "구매자는 상품을 받은 뒤 구매를 확정해 주세요."],
});

/** Adds a notice to the purchase's chat room, if there is one. */
export function announcePayment(world: World, purchase: Purchase): void {
  const room = world.chatRooms.all.find(({ purchaseId }) => purchaseId === purchase.id);
  if (!room) return;
  // The buyer is the formal sender. As a notice, it raises nobody's unread count, and no push is
  // sent.
  addChat(world, room, purchase.buyerId, paidNotice(purchase, world.items.getOrThrow(purchase.itemId)));
  publishRoomState(world, room);
}

function addChat(world: World, room: ChatRoom, senderId: string, contents: ChatContents): Chat {
  // Numbers run across all rooms: if two rooms end at 4 and 9, the next message in either gets 10.
  // The first is 1, because 0 stands for "nothing read or deleted" in the marks.
  const idx = 1 + Math.max(0, ...world.chatRooms.all.map(lastIdx));
  const chat = { idx, id: newId("MG"), senderId, contents, sentAt: Date.now() };
  room.chats.push(chat);
  return chat;
}

/** Updates the realtime data. It contains no messages: a change makes the apps fetch them. */
function publishRoomState(world: World, room: ChatRoom): void {
  const { realtime } = world.outside;
  const path = `/chat/${sourceIdOf(room)}/last`;
  realtime.set(path, {
    lastSentChat: { idx: lastIdx(room) },
    joinedUserId: realtime.get(`${path}/joinedUserId`),
    buyerUnreadCount: unreadCount(room, room.buyerId),
    sellerUnreadCount: unreadCount(room, room.sellerId),
    chatRoomIdx: room.idx,
  });
  // The new time is a changed value for both members' lists, whatever happened in the room.
  for (const userId of [room.buyerId, room.sellerId]) realtime.set(`/list/${userId}`, Date.now());
}

function pushText(contents: ChatContents): string {
  switch (contents.type) {
    case "text":
      return contents.text;
    case "image":
    case "notice":
      return "사진을 보냈습니다.";
  }
}

function pushChat(world: World, room: ChatRoom, { senderId, contents }: Chat, receiver: User): void {
  const { pushToken, alerts } = world.accounts.getOrThrow(receiver.id);
  // Without a push token, or with chat alerts turned off, the message just waits as unread.
  if (!pushToken || !alerts.chatting) return;
  const sender = world.users.getOrThrow(senderId);
  const { itemId } = world.purchases.getOrThrow(room.purchaseId);
  world.outside.push({
    device: pushToken,
    message: {
      notification: {
        title: sender.nickname,
        body: pushText(contents),
      },
      data: {
        type: "CHAT",
        chatRoomId: sourceIdOf(room),
        itemId,
        thumbnailImage: pictureOfItem(world, itemId) ?? "",
        // From the sender's point of view: "my" is the sender, "opponent" the receiver.
        myNickname: sender.nickname,
        opponentNickname: receiver.nickname,
      },
    },
  });
}
