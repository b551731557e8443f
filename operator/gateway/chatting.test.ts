import { expect, test } from "vitest";
import { ChatDto_ChatType as ChatType } from "@/api/protocol/records/chat";
import { sourceIdOf } from "../world/chats";
import { openRoom } from "../world/chatting";
import { openPurchase } from "../world/ordering";
import { BUYER_ID, SELLER_ID } from "../world/seed/people";
import { openGateway } from "./testGateway";

/** A fresh room of the two, in which nothing has been said. */
function openTalk() {
  const { ask, world } = openGateway();
  const item = world.items.all.find(({ sellerId, status }) => sellerId === SELLER_ID && status === "PUBLISHED");
  const buyer = world.users.need(BUYER_ID);
  const room = openRoom(world, buyer, openPurchase(world, buyer, item?.id ?? "").id);
  const chatRoomIdx = room.idx;
  return {
    ask,
    world,
    chatRoomIdx,
    say: (content: string, userId: string) => ask("chattingSendChat", { chatRoomIdx, content }, userId),
    read: async (userId: string) => (await ask("chattingListChats", { chatRoomIdx }, userId)).chats,
    unread: async (userId: string) =>
      (await ask("notificationListUnreadCounts", { viewTypes: [3] }, userId)).notificationUnreadCounts[0]?.count,
    last: () => world.outside.realtime.get(`/chat/${sourceIdOf(room)}/last`) as Record<string, unknown>,
  };
}

test("a message counts as unread until the other opens the room, and is marked so for its sender", async () => {
  const { say, read, unread, last } = openTalk();
  const before = (await unread(SELLER_ID)) ?? 0;
  await say("아직 있나요?", BUYER_ID);
  expect(await unread(SELLER_ID)).toBe(before + 1);
  expect(last()).toMatchObject({ sellerUnreadCount: 1, buyerUnreadCount: 0 });
  expect((await read(BUYER_ID))[0]).toMatchObject({ content: "아직 있나요?", unreadChatUserCount: 1 });

  await read(SELLER_ID);
  expect(await unread(SELLER_ID)).toBe(before);
  expect((await read(BUYER_ID))[0]?.unreadChatUserCount).toBe(0);
});

test("joining is told once, not at every fetch, or two open phones would refetch without end", async () => {
  const { ask, chatRoomIdx, read, last, world } = openTalk();
  await read(BUYER_ID);
  await read(SELLER_ID);
  expect(last().joinedUserId).toBe(SELLER_ID);
  await read(BUYER_ID);
  expect(last().joinedUserId).toBe(SELLER_ID);

  await ask("chattingLeftChatRoom", { chatRoomIdx }, BUYER_ID);
  await read(BUYER_ID);
  expect(last().joinedUserId).toBe(BUYER_ID);
  expect(world.chatRooms.all.filter(({ idx }) => idx === chatRoomIdx)).toHaveLength(1);
});

test("a deleted room stays away until something new is said, and what was said before stays deleted", async () => {
  const { ask, chatRoomIdx, say, read } = openTalk();
  const isListed = async () =>
    (await ask("chattingListChatRooms", {}, BUYER_ID)).chatRooms.some(({ idx }) => idx === chatRoomIdx);
  await say("안녕하세요", BUYER_ID);
  await ask("chattingDeleteChatRoom", { chatRoomIdx }, BUYER_ID);
  expect(await isListed()).toBe(false);

  await say("네, 있습니다", SELLER_ID);
  expect(await isListed()).toBe(true);
  expect((await read(BUYER_ID)).map(({ content }) => content)).toEqual(["네, 있습니다"]);
  expect((await read(SELLER_ID)).map(({ content }) => content)).toEqual(["네, 있습니다", "안녕하세요"]);
});

test("who gives away a telephone number is warned; strangers and blocked people cannot write", async () => {
  const { ask, chatRoomIdx, say, read, world } = openTalk();
  await say("010-1234-5678로 연락 주세요", SELLER_ID);
  expect((await read(SELLER_ID))[0]).toMatchObject({ chatType: ChatType.JSON, isChatHiddenKeyword: true });

  await expect(ask("chattingListChats", { chatRoomIdx }, "UR0000000005")).rejects.toThrow("참여하고 있는");
  world.users.need(BUYER_ID).bannedUserIds.add(SELLER_ID);
  await expect(say("여보세요?", SELLER_ID)).rejects.toThrow("차단한");
});
