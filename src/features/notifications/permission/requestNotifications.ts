import { requestPushPermission } from "@/platform/push";

/** Has the system ask whether it may show this app's notifications. */
export async function requestNotifications() {
  await requestPushPermission();
}
