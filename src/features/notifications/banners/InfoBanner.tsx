import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { Banner } from "@/features/notifications/banners/Banner";
import { onReadNotification } from "@/features/notifications/readNotification";
import { useNotiBadge } from "@/features/notifications/useNotiBadge";
import { useDeepLinkHandle } from "@/navigation/links/useDeepLinkHandle";
import type { PushMessage } from "@/platform/push/types";

export function InfoBanner({ push, onClosed }: { push: PushMessage; onClosed: () => void }) {
  const { routeDeepLink } = useDeepLinkHandle();
  const { getNotiCount } = useNotiBadge();
  const logEvent = useLogEvent();
  const { id, type, action, deeplink, thumbnailImage } = push.data;

  async function open() {
    void onReadNotification(id, getNotiCount);
    logEvent({ event_id: EnumBrazeEventIds.TapOpenForegroundNoti, event_type: type, action });
    if (deeplink) await routeDeepLink(deeplink, push);
  }

  return (
    <Banner
      image={thumbnailImage}
      title={push.notification?.title}
      body={push.notification?.body}
      onPress={open}
      onClosed={onClosed}
    />
  );
}
