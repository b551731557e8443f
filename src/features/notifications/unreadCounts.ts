import { useQuery } from "@tanstack/react-query";
import { callGateway } from "@/api/gateway/client";
import type { NotificationListUnreadCountsRequest } from "@/api/protocol/notification";
import { queryKeys } from "@/state/serverLists/queryKeys";

export function onGetUnreadNotificationCounts(request: NotificationListUnreadCountsRequest) {
  return callGateway("notificationListUnreadCounts", request);
}

export function useUnreadNotificationCountQuery(request: NotificationListUnreadCountsRequest) {
  return useQuery({
    queryKey: queryKeys.notifications.unreadNotificationCounts(request),
    queryFn: () => onGetUnreadNotificationCounts(request),
  });
}
