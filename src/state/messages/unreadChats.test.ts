// @vitest-environment jsdom
import { expect, test, vi } from "vitest";
import { userVar } from "@/state/user/session";
import { notiVar } from "./notifications";
import { handleNotiVarDecreaseUnreadChatCount } from "./unreadChats";

const readRealtimeValue = vi.hoisted(() => vi.fn());
vi.mock("@/platform/realtime", () => ({ readRealtimeValue }));

test.each([
  ["as the buyer", "1", { buyerUnreadCount: 2, sellerUnreadCount: 0 }, 2, 1],
  ["as the seller", "3", { buyerUnreadCount: 0, sellerUnreadCount: 1 }, 2, 1],
  ["only unread by the other user", "3", { buyerUnreadCount: 2, sellerUnreadCount: 0 }, 2, 2],
  ["an empty room", "1", undefined, 2, 2],
  ["a count of 0 stays 0", "1", { buyerUnreadCount: 2 }, 0, 0],
  ["signed out", undefined, { buyerUnreadCount: 2, sellerUnreadCount: 2 }, 2, 2],
])("opening a chat room updates the unread count: %s", async (_, id, last, before, after) => {
  userVar(id ? { id } : null);
  notiVar({ ...notiVar(), unreadChatCount: before });
  readRealtimeValue.mockResolvedValue(last);
  await handleNotiVarDecreaseUnreadChatCount("1-2-3");
  expect(notiVar().unreadChatCount).toBe(after);
});
