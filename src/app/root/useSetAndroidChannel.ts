import { useEffect } from "react";
import { getInstalledVersion } from "@/platform/device";
import { deleteNotificationChannel, listNotificationChannels } from "@/platform/push";
import { convertDotNumberToDecimal } from "@/ui/format/version";

const CHANNEL_IN_USE = "fcm_fallback_notification_channel";
const FIRST_VERSION_WITHOUT_OTHERS = 208;

async function deleteOldChannels() {
  const channels = await listNotificationChannels();
  const old = channels.filter(({ id }) => id !== CHANNEL_IN_USE);
  await Promise.all(old.map(({ id }) => deleteNotificationChannel(id)));
}

/** Earlier versions left notification channels behind, which Android would go on listing in its settings. */
export function useSetAndroidChannel() {
  useEffect(() => {
    if (convertDotNumberToDecimal(getInstalledVersion()) < FIRST_VERSION_WITHOUT_OTHERS) return;
    deleteOldChannels().catch(() => undefined);
  }, []);
}
