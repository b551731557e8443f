import { refusal } from "./refusal";
import type { User } from "./users";
import type { World } from "./world";

/** The chat between buyer and seller of one purchase. */
export interface ChatRoom {
  id: string;
  /** The app requests rooms and messages by this number, not by `id`. */
  idx: number;
  purchaseId: string;
  buyerId: string;
  sellerId: string;
  /** Oldest first. */
  chats: Chat[];
  presentUserIds: Set<string>;
  /** By user id: the `idx` of the last message read. */
  readUpTo: Record<string, number>;
  /** By user id: the last message when the user deleted the room. Only later ones are shown. */
  deletedUpTo: Record<string, number>;
}

export interface Chat {
  idx: number;
  id: string;
  senderId: string;
  contents: ChatContents;
  sentAt: number;
}

export type ChatContents =
  | { type: "text"; text: string }
  | { type: "image"; address: string }
  | { type: "notice"; title: string; description: string[]; isForSenderOnly?: boolean };

/** The room's key in the realtime data. The app extracts the three ids from it. */
export const sourceIdOf = ({ buyerId, purchaseId, sellerId }: ChatRoom) => `${buyerId}-${purchaseId}-${sellerId}`;

export const isMember = ({ buyerId, sellerId }: ChatRoom, userId: string) => userId === buyerId || userId === sellerId;

export const partnerIdOf = ({ buyerId, sellerId }: ChatRoom, userId: string) =>
  userId === buyerId ? sellerId : buyerId;

export const lastIdx = ({ chats }: ChatRoom) => chats.at(-1)?.idx ?? 0;

const lastSentAt = ({ chats }: ChatRoom) => chats.at(-1)?.sentAt ?? 0;

export function requireRoom(world: World, user: User, idx: number): ChatRoom {
  const room = world.chatRooms.all.find((candidate) => candidate.idx === idx);
  if (room && isMember(room, user.id)) return room;
  throw refusal("참여하고 있는 채팅방이 아닙니다.");
}

/** The messages that this user has not deleted, newest first. */
export function chatsFor({ chats, deletedUpTo }: ChatRoom, userId: string): Chat[] {
  return chats.filter(({ idx }) => idx > (deletedUpTo[userId] ?? 0)).reverse();
}

export function unreadCount(room: ChatRoom, userId: string): number {
  const readUpTo = room.readUpTo[userId] ?? 0;
  return chatsFor(room, userId).filter(
    ({ idx, senderId, contents }) => idx > readUpTo && senderId !== userId && contents.type !== "notice",
  ).length;
}

/** Latest message first. A deleted room is listed again after its next message. */
export function roomsOf(world: World, user: User): ChatRoom[] {
  return world.chatRooms.all
    .filter((room) => isMember(room, user.id) && chatsFor(room, user.id).length > 0)
    .sort((one, other) => lastSentAt(other) - lastSentAt(one));
}

export function unreadTotal(world: World, user: User): number {
  return roomsOf(world, user).reduce((sum, room) => sum + unreadCount(room, user.id), 0);
}
