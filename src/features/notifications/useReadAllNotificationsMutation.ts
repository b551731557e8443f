import { useMutation } from "@tanstack/react-query";
import { onGetApiDataSingle } from "@/api/gateway/client";
import { trackErrorBase } from "@/api/graphql/errorReports";
import type { NotificationSetReadAllNotificationsRequest } from "@/api/protocol/notification";
import { onRemoveSystemNotificationNoti } from "@/features/notifications/tray";
import { useNotiBadge } from "@/features/notifications/useNotiBadge";
import { queryClient } from "@/state/serverLists/queryClient";
import { queryKeys } from "@/state/serverLists/queryKeys";
import { userVar } from "@/state/user/session";

/** Marks all notifications of a type as read, removes them from the system's tray and updates the icon's badge. */
export function useReadAllNotificationsMutation() {
  const { getNotiCount } = useNotiBadge();

  return useMutation({
    async mutationFn(request: NotificationSetReadAllNotificationsRequest) {
      await onGetApiDataSingle({ notificationSetReadAllNotifications: request });
      return request;
    },
    async onSuccess({ viewType }) {
      const queryKey = queryKeys.notifications.unreadNotificationCounts({ viewTypes: [viewType] });
      if (userVar()?.id) void queryClient.invalidateQueries({ queryKey });
      void onRemoveSystemNotificationNoti([viewType]);
      await getNotiCount();
    },
    onError: (error) => trackErrorBase({ error, message: "notification read all mutation error" }),
  });
}
