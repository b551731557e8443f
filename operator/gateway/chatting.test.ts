/*
 * Checks the chat operations through the gateway, with a buyer and a seller writing to each other
 * in one room. The tests send and read with helpers that take the acting user's id, while the
 * realtime data and the block list are reached directly in the world. Listing chats is more than a
 * read, because it also enters the room for that user. The order of the reads therefore decides
 * the unread counts and who joined last.
 */
import { expect, test } from "vitest";
import { ChatDto_ChatType as ChatType } from "@/api/protocol/records/chat";
import { sourceIdOf } from "../world/chats";
import { openRoom } from "../world/chatting";
import { getOrCreatePurchase } from "../world/ordering";
import { BUYER_ID, SELLER_ID } from "../world/seed/people";
import { openGateway } from "./testGateway";

/** Opens an empty chat room between the prepared buyer and seller. */
function openTestRoom() {
  const { call, world } = openGateway();
  // The item has to belong to SELLER_ID, so that the two ids the tests act with are the two sides
  // of the room.
  const item = world.items.all.find(({ sellerId, status }) => sellerId === SELLER_ID && status === "PUBLISHED");
  const buyer = world.users.getOrThrow(BUYER_ID);
  // A room is opened for a purchase, so the purchase comes first and its id is passed on.
  const room = openRoom(world, buyer, getOrCreatePurchase(world, buyer, item?.id ?? "").id);
  const chatRoomIdx = room.idx;
  return {
    call,
    world,
    chatRoomIdx,
    // chatType is left out, so these messages depend on the default value of that field.
    sendText: (content: string, userId: string) => call("chattingSendChat", { chatRoomIdx, content }, userId),
    read: async (userId: string) => (await call("chattingListChats", { chatRoomIdx }, userId)).chats,
    // Gives undefined when the answer has no row of counts, so a caller that calculates with it
    // needs a fallback.
    unread: async (userId: string) =>
      (await call("notificationListUnreadCounts", { viewTypes: [3] }, userId)).notificationUnreadCounts[0]?.count,
    // The realtime path contains the room's source id, not the chatRoomIdx that the operations
    // take.
    last: () => world.outside.realtime.get(`/chat/${sourceIdOf(room)}/last`) as Record<string, unknown>,
  };
}

test("a message is unread until its receiver opens the room", async () => {
  const { sendText, read, unread, last } = openTestRoom();
  // The seller may have unread messages already, so the test compares with this number instead of
  // expecting exactly 1.
  const before = (await unread(SELLER_ID)) ?? 0;
  await sendText("아직 있나요?", BUYER_ID);
  expect(await unread(SELLER_ID)).toBe(before + 1);
  expect(last()).toMatchObject({ sellerUnreadCount: 1, buyerUnreadCount: 0 });
  // The buyer's own reading does not lower the count. The 1 stands for the seller, who has not
  // opened the room yet.
  expect((await read(BUYER_ID))[0]).toMatchObject({ content: "아직 있나요?", unreadChatUserCount: 1 });

  // Called for its side effect: listing the chats enters the room as the seller, which marks the
  // message as read.
  await read(SELLER_ID);
  expect(await unread(SELLER_ID)).toBe(before);
  expect((await read(BUYER_ID))[0]?.unreadChatUserCount).toBe(0);
});

test("entering changes the realtime data only once, because a change at every fetch would make two apps refetch forever", async () => {
  const { call, chatRoomIdx, read, last, world } = openTestRoom();
  await read(BUYER_ID);
  await read(SELLER_ID);
  expect(last().joinedUserId).toBe(SELLER_ID);
  // The buyer is still in the room, so this fetch must not replace the seller as the last to join.
  await read(BUYER_ID);
  expect(last().joinedUserId).toBe(SELLER_ID);

  // Only after leaving does the buyer's next read count as a new entry.
  await call("chattingLeftChatRoom", { chatRoomIdx }, BUYER_ID);
  await read(BUYER_ID);
  expect(last().joinedUserId).toBe(BUYER_ID);
  expect(world.chatRooms.all.filter(({ idx }) => idx === chatRoomIdx)).toHaveLength(1);
});

test("a deleted room is listed again after a new message, without the old ones", async () => {
  const { call, chatRoomIdx, sendText, read } = openTestRoom();
  const isListed = async () =>
    (await call("chattingListChatRooms", {}, BUYER_ID)).chatRooms.some(({ idx }) => idx === chatRoomIdx);
  await sendText("안녕하세요", BUYER_ID);
  // Deletion works for one user. The seller still gets both messages at the end of the test.
  await call("chattingDeleteChatRoom", { chatRoomIdx }, BUYER_ID);
  expect(await isListed()).toBe(false);

  await sendText("네, 있습니다", SELLER_ID);
  expect(await isListed()).toBe(true);
  // Messages come newest first, and the buyer's list starts after the deletion, so the greeting is
  // missing here.
  expect((await read(BUYER_ID)).map(({ content }) => content)).toEqual(["네, 있습니다"]);
  expect((await read(SELLER_ID)).map(({ content }) => content)).toEqual(["네, 있습니다", "안녕하세요"]);
});

test("warns the sender of a phone number; refuses other users and blocked ones", async () => {
  const { call, chatRoomIdx, sendText, read, world } = openTestRoom();
  await sendText("010-1234-5678로 연락 주세요", SELLER_ID);
  // The sender's newest entry is the warning, a JSON message, instead of the text just sent.
  expect((await read(SELLER_ID))[0]).toMatchObject({ chatType: ChatType.JSON, isChatHiddenKeyword: true });

  // This user is neither the buyer nor the seller of the room.
  await expect(call("chattingListChats", { chatRoomIdx }, "UR0000000005")).rejects.toThrow("참여하고 있는");
  // The buyer blocks the seller, and the refusal meets the blocked side when it tries to send.
  world.users.getOrThrow(BUYER_ID).bannedUserIds.add(SELLER_ID);
  await expect(sendText("여보세요?", SELLER_ID)).rejects.toThrow("차단한");
});
