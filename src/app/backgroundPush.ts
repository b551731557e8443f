import { Platform } from "react-native";
import { type PushMessage, setBackgroundPushHandler, setBadge } from "@/platform/push";

/** Sets the badge on Android. On iOS the system does this itself. */
async function showCountOnBadge({ data }: PushMessage) {
  if (Platform.OS !== "android" || !data.notificationCount) return;
  const count = Number.parseInt(data.notificationCount, 10);
  await setBadge(Number.isNaN(count) ? 0 : count).catch(() => undefined);
}

export function registerBackgroundPush() {
  setBackgroundPushHandler(showCountOnBadge);
}
