import { deviceId, onOutsideServiceEvent, report, requestOutsideService } from "../operatorLink";
import type { Push, PushMessage, PushPermission } from "./types";

export type { DeliveredPush, NotificationChannel, PushMessage, PushPermission } from "./types";

interface PushEvent {
  message: PushMessage;
  /** Whether to deliver the push as if the app were open. The default depends on whether the page is visible. */
  arrival?: "foreground" | "background";
}

function onPush(arrival: PushEvent["arrival"], handler: (message: PushMessage) => void): () => void {
  return onOutsideServiceEvent<PushEvent>("push", (event) => {
    const actualArrival = event.arrival ?? (document.hidden ? "background" : "foreground");
    if (actualArrival === arrival) handler(event.message);
  });
}

const permissions: Record<NotificationPermission, PushPermission> = { default: -1, denied: 0, granted: 1 };

/** Shown notifications, as in a phone's tray. */
const tray = new Map<string, { message: PushMessage; notification?: Notification }>();
const openedHandlers = new Set<(message: PushMessage) => void>();

const push: Push = {
  getPushToken: async () => deviceId(),
  getPushPermission: async () => ("Notification" in globalThis ? permissions[Notification.permission] : 0),
  requestPushPermission: async () =>
    "Notification" in globalThis ? permissions[await Notification.requestPermission()] : 0,
  onForegroundPush: (handler) => onPush("foreground", handler),
  onPushOpened(handler) {
    openedHandlers.add(handler);
    const stopListening = onOutsideServiceEvent<PushEvent>("opened-push", ({ message }) => handler(message));
    return () => {
      openedHandlers.delete(handler);
      stopListening();
    };
  },
  async getLaunchingPush() {
    const response = await requestOutsideService("launching-push", { method: "POST" });
    return (await response.json()) ?? undefined;
  },
  setBackgroundPushHandler: (handler) =>
    void onPush("background", (message) => {
      showInTray(message);
      void handler(message);
    }),
  async setBadge(count) {
    report("push", { badge: count });
    await navigator.setAppBadge?.(count);
  },
  listNotificationChannels: async () => [],
  deleteNotificationChannel: () => Promise.reject(new Error("A browser has no notification channels.")),
  listDeliveredPushes: async () => [...tray].map(([id, { message }]) => ({ id, tag: "", data: message.data })),
  async removeDeliveredPush(id) {
    tray.get(id)?.notification?.close();
    tray.delete(id);
  },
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

function showInTray(message: PushMessage): void {
  const id = message.messageId ?? String(tray.size);
  const { title = "", body } = message.notification ?? {};
  if (!("Notification" in globalThis) || Notification.permission !== "granted") {
    tray.set(id, { message });
    return;
  }
  const notification = new Notification(title, { body, tag: id });
  notification.onclick = () => {
    window.focus();
    void removeDeliveredPush(id);
    for (const handler of openedHandlers) handler(message);
  };
  tray.set(id, { message, notification });
}
