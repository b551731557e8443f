import { useEffect } from "react";
import { buildSettings } from "@/config/appConfig";
import { getInstalledVersion } from "@/platform/device";
import { deleteNotificationChannel, listNotificationChannels } from "@/platform/push";
import { convertDotNumberToDecimal } from "@/ui/format/version";

const FIRST_VERSION_WITHOUT_OLD_CHANNELS = 208;

async function deleteOldChannels() {
  const channels = await listNotificationChannels();
  const old = channels.filter(({ id }) => buildSettings.oldNotificationChannels.includes(id));
  await Promise.all(old.map(({ id }) => deleteNotificationChannel(id)));
}

/**
 * Deletes the notification channels of earlier versions, because Android still lists them in its settings. Channels of
 * SDKs must stay: with a channel, Android deletes its unread notifications.
 */
export function useSetAndroidChannel() {
  useEffect(() => {
    if (convertDotNumberToDecimal(getInstalledVersion()) < FIRST_VERSION_WITHOUT_OLD_CHANNELS) return;
    deleteOldChannels().catch(() => undefined);
  }, []);
}
