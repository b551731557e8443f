import { Platform } from "react-native";
import { NotificationDto_ViewType, notificationDto_ViewTypeFromJSON } from "@/api/protocol/records/notification";
import { getInstalledVersion } from "@/platform/device";
import { listDeliveredPushes, removeDeliveredPush } from "@/platform/push";
import type { DeliveredPush } from "@/platform/push/types";
import { convertDotNumberToDecimal } from "@/ui/format/version";

const FIRST_ANDROID_VERSION_THAT_CLEARS = 208;

/** Takes notifications out of the system's tray. One that stays does no harm, so nothing fails. */
export async function removeFromTray(isMeant: (push: DeliveredPush) => boolean) {
  const version = convertDotNumberToDecimal(getInstalledVersion());
  if (Platform.OS === "android" && version < FIRST_ANDROID_VERSION_THAT_CLEARS) return;
  const pushes = await listDeliveredPushes().catch(() => []);
  await Promise.allSettled(pushes.filter(isMeant).map(({ id }) => removeDeliveredPush(id)));
}

export function onRemoveSystemChatNoti(sourceId: string) {
  return removeFromTray(({ tag, data }) => (Platform.OS === "android" ? tag : data.chatRoomId) === sourceId);
}

/** Android's tags tell only the keyword alarms from the rest. */
export function onRemoveSystemNotificationNoti(viewTypes: readonly NotificationDto_ViewType[]) {
  return removeFromTray(({ tag, data }) =>
    Platform.OS === "android"
      ? viewTypes.includes(NotificationDto_ViewType.KEYWORD) && tag.startsWith("KE")
      : viewTypes.includes(viewTypeOf(data.type)),
  );
}

/** A push carries nothing but texts: a kind's name, or the digit of its number. */
function viewTypeOf(type = "") {
  return notificationDto_ViewTypeFromJSON(/^\d$/.test(type) ? Number(type) : type);
}
