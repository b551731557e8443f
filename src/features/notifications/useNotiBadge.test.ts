// @vitest-environment jsdom
import { act } from "react";
import { beforeEach, expect, test, vi } from "vitest";
import { NotificationDto_ViewType } from "@/api/protocol/records/notification";
import { useNotiBadge } from "@/features/notifications/useNotiBadge";
import { showHook } from "@/platform/showHook.fixture";
import { VeskStorage, VeskStorageIds } from "@/session/storage";
import { answerGateway } from "@/state/slices/gateway.fixture";

const badges: number[] = [];
vi.mock("@/platform/push", () => ({ setBadge: async (count: number) => badges.push(count) }));

const { ACTIVITY, KEYWORD, TRANSACTION, CHAT } = NotificationDto_ViewType;
const counts = [
  { viewType: ACTIVITY, count: 2 },
  { viewType: TRANSACTION, count: 1 },
  { viewType: CHAT, count: 3 },
  { viewType: KEYWORD, count: 0 },
];
const answer = (notificationUnreadCounts: object[]) =>
  answerGateway({ notificationListUnreadCounts: () => ({ notificationUnreadCounts }) });

beforeEach(() => {
  badges.length = 0;
  VeskStorage.set(VeskStorageIds.AccessToken, "token");
});

test("the icon counts all that is unread, the app's dots keep theirs when a count is missing", async () => {
  const results = showHook(useNotiBadge);
  const dots = () => {
    const { unreadNotificationCount, unreadKeywordCount, unreadChatCount } = results.at(-1) ?? {};
    return [unreadNotificationCount, unreadKeywordCount, unreadChatCount];
  };
  const refresh = () => act(async () => results.at(-1)?.getNotiCount());

  answer(counts);
  await refresh();
  expect(dots()).toEqual([2, 0, 3]);
  answer(counts.slice(1));
  await refresh();
  expect(dots()).toEqual([2, 0, 3]);
  VeskStorage.delete(VeskStorageIds.AccessToken);
  answer(counts);
  await refresh();
  expect(badges).toEqual([6, 0, 0]);
  // A new function would make whoever follows it ask again and again.
  expect(new Set(results.map(({ getNotiCount }) => getNotiCount)).size).toBe(1);
});
