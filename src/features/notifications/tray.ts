import { Platform } from "react-native";
import { NotificationDto_ViewType, notificationDto_ViewTypeFromJSON } from "@/api/protocol/records/notification";
import { getInstalledVersion } from "@/platform/device";
import { listDeliveredPushes, removeDeliveredPush, setBadge } from "@/platform/push";
import type { DeliveredPush } from "@/platform/push/types";
import { convertDotNumberToDecimal } from "@/ui/format/version";

const MIN_ANDROID_APP_VERSION = 208;

/** Removes notifications from the system's tray. Ignores failures, because a remaining notification does no harm. */
async function removeFromTray(mustRemove: (push: DeliveredPush) => boolean) {
  const version = convertDotNumberToDecimal(getInstalledVersion());
  if (Platform.OS === "android" && version < MIN_ANDROID_APP_VERSION) return;
  const pushes = await listDeliveredPushes().catch(() => []);
  await Promise.allSettled(pushes.filter(mustRemove).map(({ id }) => removeDeliveredPush(id)));
}

/** Removes all notifications and the badge, because the next user of the phone must not see them. */
export async function emptyTray() {
  await removeFromTray(() => true);
  await setBadge(0).catch(() => undefined);
}

export function onRemoveSystemChatNoti(sourceId: string) {
  return removeFromTray(({ tag, data }) => (Platform.OS === "android" ? tag : data.chatRoomId) === sourceId);
}

/** On Android, removes only keyword alarms, because the tags do not distinguish the other types. */
export function onRemoveSystemNotificationNoti(viewTypes: readonly NotificationDto_ViewType[]) {
  return removeFromTray(({ tag, data }) =>
    Platform.OS === "android"
      ? viewTypes.includes(NotificationDto_ViewType.KEYWORD) && tag.startsWith("KE")
      : viewTypes.includes(parseViewType(data.type)),
  );
}

/** Parses the type in a push, which is a name or a number as text. */
function parseViewType(type = "") {
  return notificationDto_ViewTypeFromJSON(/^\d$/.test(type) ? Number(type) : type);
}
