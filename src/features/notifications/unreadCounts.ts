import { useQuery } from "@tanstack/react-query";
import { onGetApiDataSingle, requireAnswer } from "@/api/gateway/client";
import type { NotificationListUnreadCountsRequest } from "@/api/protocol/notification";
import { queryKeys } from "@/state/serverLists/queryKeys";

export async function onGetUnreadNotificationCounts(notificationListUnreadCounts: NotificationListUnreadCountsRequest) {
  return requireAnswer(await onGetApiDataSingle({ notificationListUnreadCounts }), "notificationListUnreadCounts");
}

export function useUnreadNotificationCountQuery(request: NotificationListUnreadCountsRequest) {
  return useQuery({
    queryKey: queryKeys.notifications.unreadNotificationCounts(request),
    queryFn: () => onGetUnreadNotificationCounts(request),
  });
}
