// @vitest-environment jsdom
import { expect, test, vi } from "vitest";
import { userVar } from "@/state/person/session";
import { notiVar } from "./notifications";
import { handleNotiVarDecreaseUnreadChatCount } from "./unreadChats";

const readRealtimeValue = vi.hoisted(() => vi.fn());
vi.mock("@/platform/realtime", () => ({ readRealtimeValue }));

test.each([
  ["the buyer's", "1", { buyerUnreadCount: 2, sellerUnreadCount: 0 }, 2, 1],
  ["the seller's", "3", { buyerUnreadCount: 0, sellerUnreadCount: 1 }, 2, 1],
  ["the other side's", "3", { buyerUnreadCount: 2, sellerUnreadCount: 0 }, 2, 2],
  ["an empty room's", "1", undefined, 2, 2],
  ["one that was never counted", "1", { buyerUnreadCount: 2 }, 0, 0],
  ["a visitor's", undefined, { buyerUnreadCount: 2, sellerUnreadCount: 2 }, 2, 2],
])("opening a room with unread messages: %s", async (_, id, last, before, after) => {
  userVar(id ? { id } : null);
  notiVar({ ...notiVar(), unreadChatCount: before });
  readRealtimeValue.mockResolvedValue(last);
  await handleNotiVarDecreaseUnreadChatCount("1-2-3");
  expect(notiVar().unreadChatCount).toBe(after);
});
