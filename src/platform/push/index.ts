import {
  getInitialNotification,
  getMessaging,
  getToken,
  hasPermission,
  onMessage,
  onNotificationOpenedApp,
  type RemoteMessage,
  requestPermission,
  setBackgroundMessageHandler,
} from "@react-native-firebase/messaging";
import {
  deleteNotificationChannelAsync,
  dismissNotificationAsync,
  getNotificationChannelsAsync,
  getPresentedNotificationsAsync,
  type NotificationRequest,
  setBadgeCountAsync,
} from "expo-notifications";
import { Platform } from "react-native";
import type { DeliveredPush, Push, PushMessage } from "./types";

export type { DeliveredPush, NotificationChannel, PushMessage, PushPermission } from "./types";

const push: Push = {
  getPushToken: () => getToken(getMessaging()),
  getPushPermission: () => hasPermission(getMessaging()),
  requestPushPermission: () => requestPermission(getMessaging(), { alert: true, badge: true, sound: true }),
  onForegroundPush: (handler) => onMessage(getMessaging(), (message) => handler(toPush(message))),
  onPushOpened: (handler) => onNotificationOpenedApp(getMessaging(), (message) => handler(toPush(message))),
  async getLaunchingPush() {
    const message = await getInitialNotification(getMessaging());
    return message ? toPush(message) : undefined;
  },
  setBackgroundPushHandler: (handler) =>
    setBackgroundMessageHandler(getMessaging(), (message) => handler(toPush(message))),
  async setBadge(count) {
    // On Android the library answers a zero by emptying the whole tray, also of what nobody has read yet.
    if (count > 0 || Platform.OS !== "android") await setBadgeCountAsync(count);
  },
  async listNotificationChannels() {
    const channels = await getNotificationChannelsAsync();
    return channels.map(({ id, name }) => ({ id, name: name ?? "" }));
  },
  deleteNotificationChannel: deleteNotificationChannelAsync,
  async listDeliveredPushes() {
    const notifications = await getPresentedNotificationsAsync();
    return notifications.map(
      ({ request }): DeliveredPush => ({
        id: request.identifier,
        tag: tagOf(request.identifier),
        data: textsOf(payloadOf(request)),
      }),
    );
  },
  removeDeliveredPush: dismissNotificationAsync,
};

export const {
  getPushToken,
  getPushPermission,
  requestPushPermission,
  onForegroundPush,
  onPushOpened,
  getLaunchingPush,
  setBackgroundPushHandler,
  setBadge,
  listNotificationChannels,
  deleteNotificationChannel,
  listDeliveredPushes,
  removeDeliveredPush,
} = push;

function toPush({ messageId, notification, data }: RemoteMessage): PushMessage {
  return { messageId, notification, data: textsOf(data) };
}

/** On iOS a push's `content.data` is only its member "body"; what the server sent lies with the trigger. */
function payloadOf({ trigger, content }: NotificationRequest) {
  return (trigger && "payload" in trigger && trigger.payload) || content.data;
}

function textsOf(data: Record<string, unknown> | null | undefined): Record<string, string> {
  const texts = Object.entries(data ?? {}).map(([name, value]) => [
    name,
    typeof value === "string" ? value : JSON.stringify(value),
  ]);
  return Object.fromEntries(texts);
}

/** The messaging service's own notifications are named by an address that carries Android's tag. */
function tagOf(identifier: string): string {
  const query = identifier.split("?")[1] ?? "";
  return new URLSearchParams(query).get("tag") ?? "";
}
