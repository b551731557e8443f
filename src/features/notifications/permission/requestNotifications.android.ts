import { PermissionsAndroid, Platform } from "react-native";
import { getPushToken } from "@/platform/push";

/** Before this version of Android notifications need no permission. */
const ASKS_SINCE = 33;

export async function requestNotifications() {
  if (Number(Platform.Version) < ASKS_SINCE) return;
  const answer = await PermissionsAndroid.request("android.permission.POST_NOTIFICATIONS");
  // The token is made when it is first read.
  if (answer === "granted") await getPushToken().catch(() => undefined);
}
