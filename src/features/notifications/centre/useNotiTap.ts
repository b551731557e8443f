import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import type { NotificationDto } from "@/api/protocol/records/notification";
import { destinationOf, notiTypeOf } from "@/features/notifications/centre/entryTaps";
import { useDeepLinkHandle } from "@/navigation/links/useDeepLinkHandle";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { useStableCallback } from "@/ui/timing/useStableCallback";

export function useNotiTap() {
  const navigate = useTypeCastedNavigate();
  const { routeDeepLink } = useDeepLinkHandle();
  const logEvent = useLogEvent();

  return useStableCallback(async (entry: NotificationDto) => {
    const noti_type = notiTypeOf(entry);
    if (noti_type) logEvent({ event_id: EnumBrazeEventIds.TapNoti, noti_type });

    const destination = destinationOf(entry);
    if (destination && "item" in destination) navigate("ScreenProductDetail", destination.item);
    else if (destination) await routeDeepLink(destination.link);
  });
}
