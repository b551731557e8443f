import { Platform } from "react-native";
import { type PushMessage, setBackgroundPushHandler, setBadge } from "@/platform/push";

/** Android shows on the app's icon what the push says; on iOS the system does so itself. */
async function showCountOnBadge({ data }: PushMessage) {
  if (Platform.OS !== "android" || !data.notificationCount) return;
  const count = Number.parseInt(data.notificationCount, 10);
  await setBadge(Number.isNaN(count) ? 0 : count).catch(() => undefined);
}

export function registerBackgroundPush() {
  setBackgroundPushHandler(showCountOnBadge);
}
