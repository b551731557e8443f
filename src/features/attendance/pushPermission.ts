import { Platform } from "react-native";
import { requestNotifications } from "@/features/notifications/permission/requestNotifications";
import { openAppSettings } from "@/platform/links";
import { getPushPermission, getPushToken } from "@/platform/push";

/** A provisional permission counts. */
export async function isPushAllowed() {
  const isAllowed = (await getPushPermission()) > 0;
  // Android makes the token when it is first read.
  if (isAllowed && Platform.OS === "android") await getPushToken().catch(() => undefined);
  return isAllowed;
}

/** The system asks if it still will; otherwise the permission is only to be had in its settings. */
export async function askForPush() {
  await requestNotifications();
  if (!(await isPushAllowed())) await openAppSettings();
}
