// @vitest-environment jsdom
import { Platform } from "react-native";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { startShop } from "@/api/graphql/shop.fixture";
import { handleForegroundPush, handleLaunchingPush, handleOpenedPush } from "@/features/notifications/push/handlers";
import { eventually } from "@/platform/eventually.fixture";
import type { PushMessage } from "@/platform/push/types";
import { chatNotifications, notificationForeground } from "@/state/messages/chat";
import { userVar } from "@/state/user/session";
import { HOUR } from "@/ui/timing/durations";
import { BUYER_ID } from "../../../../operator/world/seed/people";

const OPEN_ROOM = "US1-PU1-US2";
const push = (data: PushMessage["data"], title = "알림"): PushMessage => ({ notification: { title }, data });
const midnight = Date.parse("2024-03-05T00:00+09:00");
const at = (time: number) => new Date(time).toISOString();

let shop: Awaited<ReturnType<typeof startShop>>;
const context = { routeDeepLink: vi.fn(), getNotiCount: vi.fn() };

beforeEach(async () => {
  vi.setSystemTime(midnight + 12 * HOUR);
  shop = await startShop(BUYER_ID);
  userVar({ id: BUYER_ID });
  context.routeDeepLink.mockClear();
  context.getNotiCount.mockClear();
  chatNotifications({ notifications: [], activeChatRoomId: OPEN_ROOM });
  notificationForeground({ notifications: [] });
});
afterEach(() => {
  Platform.OS = "web";
});

test.each([
  ["a message of the open room", { type: "CHAT", chatRoomId: OPEN_ROOM }, 0, 0],
  ["one of another buyer of the same item", { type: "CHAT", chatRoomId: "US3-PU2-US2" }, 1, 0],
  ["yesterday's message", { type: "CHAT", chatRoomId: "US3-PU2-US2", createdAt: at(midnight - 1) }, 1, 0],
  ["a notice of today", { createdAt: at(midnight) }, 0, 1],
  ["one of last night", { createdAt: at(midnight - 1) }, 0, 0],
  ["one without a date", {}, 0, 1],
  ["one with an unreadable date", { createdAt: "soon" }, 0, 1],
])("the banners and count updates after %s", (_name, data, chats, others) => {
  handleForegroundPush(push(data), context);
  expect(chatNotifications().notifications).toHaveLength(chats);
  expect(notificationForeground().notifications).toHaveLength(others);
  expect(context.getNotiCount).toHaveBeenCalledTimes(chats + others);
});

test("after the sign-out, only campaigns show a banner", () => {
  userVar(null);
  const campaign = push({ action: "VeskNotifyShockDropCampaign" });
  for (const received of [
    push({ type: "CHAT", chatRoomId: "US3-PU2-US2" }),
    push({ action: "SellerPurchasePaid" }),
    campaign,
  ])
    handleForegroundPush(received, context);
  expect(chatNotifications().notifications).toEqual([]);
  expect(notificationForeground().notifications).toHaveLength(1);
});

test.each([
  [push({ action: "SellerPurchasePaid", createdAt: at(midnight - 1) }), 1, 1],
  [push({ action: "BuyerDirectTransactionPurchaseSold" }), 0, 1],
  [push({ type: "CHAT", chatRoomId: OPEN_ROOM }, "경고가 부과되었습니다"), 1, 0],
])("the data that %j refreshes, even if it shows no banner", async (message, deadlines, directTrades) => {
  handleForegroundPush(message, context);
  const getRequestCounts = () => [
    shop.sent("buyerDuePurchaseConfirmAt").length,
    shop.sent("DirectTransactionDescription").length,
  ];
  await eventually(() => expect(getRequestCounts()).toEqual([deadlines, directTrades]));
});

const chat = push({ type: "CHAT", chatRoomId: OPEN_ROOM, deeplink: "vesk://search" });
const pushWithLink = push({ deeplink: "vesk://search" });

test.each([
  ["a message in the tray", handleOpenedPush, "ios", chat, [["", chat]]],
  ["a notice in the tray", handleOpenedPush, "ios", pushWithLink, [["vesk://search"]]],
  ["a notice without a link", handleOpenedPush, "android", push({ id: "NO0000000001" }), []],
  ["a message that starts the app", handleLaunchingPush, "android", chat, [["", chat]]],
  ["a notice that starts the app", handleLaunchingPush, "android", pushWithLink, [["vesk://search"]]],
  ["the same on iOS", handleLaunchingPush, "ios", pushWithLink, []],
] as const)("the link that a tap on %s opens", (_name, handle, system, message, expectedCalls) => {
  Platform.OS = system;
  handle(message, context);
  expect(context.routeDeepLink.mock.calls).toEqual(expectedCalls);
});

test("a notification is marked as read when its link opens", async () => {
  handleOpenedPush(push({ id: "NO0000000001", deeplink: "vesk://search" }), context);
  await eventually(() => expect(shop.world.notifications.getOrThrow("NO0000000001").isRead).toBe(true));
});
