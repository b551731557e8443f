// @vitest-environment jsdom
import { Platform } from "react-native";
import { expect, onTestFinished, test, vi } from "vitest";
import { NotificationDto_ViewType } from "@/api/protocol/records/notification";
import { onRemoveSystemChatNoti, onRemoveSystemNotificationNoti } from "@/features/notifications/tray";

const system = vi.hoisted(() => ({ delivered: [] as object[], dismissed: [] as string[] }));
vi.mock("expo-notifications", () => ({
  deleteNotificationChannelAsync: vi.fn(),
  getPresentedNotificationsAsync: async () => system.delivered,
  dismissNotificationAsync: async (identifier: string) => system.dismissed.push(identifier),
}));
vi.mock("@react-native-firebase/messaging", () => ({}));
vi.mock("@/platform/push", () => vi.importActual("@/platform/push/index.ts"));
vi.mock("@/platform/device", () => ({ getInstalledVersion: () => "3.15.2" }));

const createIdentifier = (tag: string) => `expo-notifications://foreign_notifications?tag=${tag}&id=0`;

/** The notifications in the tray, as each system lists them. */
const delivered = {
  ios: Object.entries({
    activity: { type: "ACTIVITY" },
    keyword: { type: "KEYWORD" },
    numbered: { type: "2" },
    chat: { type: "CHAT", chatRoomId: "a-b-c" },
    untyped: {},
  }).map(([identifier, payload]) => ({ identifier, content: { data: null }, trigger: { type: "push", payload } })),
  android: ["KE1", "a-b-c", "other"].map((tag) => ({ identifier: createIdentifier(tag), content: {}, trigger: null })),
};

const { ACTIVITY, KEYWORD } = NotificationDto_ViewType;
const read = {
  activity: () => onRemoveSystemNotificationNoti([ACTIVITY]),
  keywords: () => onRemoveSystemNotificationNoti([KEYWORD]),
  room: () => onRemoveSystemChatNoti("a-b-c"),
};

test.each([
  ["ios", "activity", ["activity"]],
  ["ios", "keywords", ["keyword", "numbered"]],
  ["ios", "room", ["chat"]],
  ["android", "activity", []],
  ["android", "keywords", [createIdentifier("KE1")]],
  ["android", "room", [createIdentifier("a-b-c")]],
] as const)("on %s, reading the %s removes its pushes from the tray", async (os, what, removed) => {
  Platform.OS = os;
  onTestFinished(() => {
    Platform.OS = "web";
  });
  Object.assign(system, { delivered: delivered[os].map((request) => ({ request })), dismissed: [] });
  await read[what]();
  expect(system.dismissed).toEqual(removed);
});
