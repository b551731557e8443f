import { refusal } from "./refusal";
import type { User } from "./users";
import type { World } from "./world";

/** What buyer and seller of one purchase write to each other. */
export interface ChatRoom {
  id: string;
  /** Rooms and messages also have numbers, by which the phone asks for them. */
  idx: number;
  purchaseId: string;
  buyerId: string;
  sellerId: string;
  /** Oldest first. */
  chats: Chat[];
  presentIds: Set<string>;
  /** The last message that each of the two has read. */
  readUpTo: Record<string, number>;
  /** Whoever deletes the room sees only what comes after. */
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

/** The room's name among the realtime values; the phone takes the three ids out of it. */
export const sourceIdOf = ({ buyerId, purchaseId, sellerId }: ChatRoom) => `${buyerId}-${purchaseId}-${sellerId}`;

export const isMember = ({ buyerId, sellerId }: ChatRoom, userId: string) => userId === buyerId || userId === sellerId;

export const partnerIdOf = ({ buyerId, sellerId }: ChatRoom, userId: string) =>
  userId === buyerId ? sellerId : buyerId;

export const lastIdx = ({ chats }: ChatRoom) => chats.at(-1)?.idx ?? 0;

const lastSentAt = ({ chats }: ChatRoom) => chats.at(-1)?.sentAt ?? 0;

export function needRoom(world: World, user: User, idx: number): ChatRoom {
  const room = world.chatRooms.all.find((candidate) => candidate.idx === idx);
  if (room && isMember(room, user.id)) return room;
  throw refusal("참여하고 있는 채팅방이 아닙니다.");
}

/** What is left of the room for this person, newest first. */
export function chatsFor({ chats, deletedUpTo }: ChatRoom, userId: string): Chat[] {
  return chats.filter(({ idx }) => idx > (deletedUpTo[userId] ?? 0)).reverse();
}

export function unreadCount(room: ChatRoom, userId: string): number {
  const readUpTo = room.readUpTo[userId] ?? 0;
  return chatsFor(room, userId).filter(
    ({ idx, senderId, contents }) => idx > readUpTo && senderId !== userId && contents.type !== "notice",
  ).length;
}

/** Latest first. A room that was deleted comes back with its next message. */
export function roomsOf(world: World, user: User): ChatRoom[] {
  return world.chatRooms.all
    .filter((room) => isMember(room, user.id) && chatsFor(room, user.id).length > 0)
    .sort((one, other) => lastSentAt(other) - lastSentAt(one));
}

export function unreadTotal(world: World, user: User): number {
  return roomsOf(world, user).reduce((sum, room) => sum + unreadCount(room, user.id), 0);
}
