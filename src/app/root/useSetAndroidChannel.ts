import { useEffect } from "react";
import { buildSettings } from "@/config/appConfig";
import { getInstalledVersion } from "@/platform/device";
import { deleteNotificationChannel, listNotificationChannels } from "@/platform/push";
import { convertDotNumberToDecimal } from "@/ui/format/version";

const FIRST_VERSION_WITHOUT_THEM = 208;

async function deleteOldChannels() {
  const channels = await listNotificationChannels();
  const old = channels.filter(({ id }) => buildSettings.oldNotificationChannels.includes(id));
  await Promise.all(old.map(({ id }) => deleteNotificationChannel(id)));
}

/**
 * Earlier versions left notification channels behind, which Android would go on listing in its settings. Others belong to
 * SDKs: with such a channel, Android would delete its unread notifications.
 */
export function useSetAndroidChannel() {
  useEffect(() => {
    if (convertDotNumberToDecimal(getInstalledVersion()) < FIRST_VERSION_WITHOUT_THEM) return;
    deleteOldChannels().catch(() => undefined);
  }, []);
}
