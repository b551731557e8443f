import { requestPushPermission } from "@/platform/push";

/** Shows the system's permission dialog for notifications. */
export async function requestNotifications() {
  await requestPushPermission();
}
