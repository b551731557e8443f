import { useReactiveVar } from "@apollo/client/react";
import { useEffect, useState } from "react";
import { callGateway } from "@/api/gateway/client";
import type { NotificationListNotificationsRequest } from "@/api/protocol/notification";
import { NotificationDto_Status, type NotificationDto_ViewType } from "@/api/protocol/records/notification";
import { type CentreTab, centreTabs, tabNotiVar, viewTypeOf } from "@/features/notifications/centre/tabs";
import { useUnreadNotificationCountQuery } from "@/features/notifications/unreadCounts";
import { useReadAllNotificationsMutation } from "@/features/notifications/useReadAllNotificationsMutation";
import { type CursorPageParam, getNextCursorPageParam } from "@/state/serverLists/cursor";
import { queryClient } from "@/state/serverLists/queryClient";
import { queryKeys } from "@/state/serverLists/queryKeys";
import { usePagedList } from "@/state/serverLists/usePagedList";
import { useStableCallback } from "@/ui/timing/useStableCallback";

export type NotificationList = ReturnType<typeof useNotificationsQuery>;

const viewTypes = centreTabs.map((tab) => viewTypeOf[tab]);

export function useScreenNotification() {
  const tab = useReactiveVar(tabNotiVar).tabNotiType;
  const lists = {
    Activity: useNotificationsQuery({ viewType: viewTypeOf.Activity }),
    Keyword: useNotificationsQuery({ viewType: viewTypeOf.Keyword }),
  };
  const counts = useUnreadNotificationCountQuery({ viewTypes });
  useMarkShownAsRead(viewTypeOf[tab], lists[tab], counts.refetch);

  function onRefresh() {
    for (const other of centreTabs) if (other !== tab) void lists[other].reload();
    return lists[tab].onRefresh();
  }

  const unread = counts.data?.notificationUnreadCounts ?? [];
  return {
    tab,
    list: { ...lists[tab], onRefresh },
    isEitherLoading: centreTabs.some((of) => lists[of].isLoading),
    hasUnread: (of: CentreTab) => unread.some(({ viewType, count }) => viewType === viewTypeOf[of] && count > 0),
  };
}

function onGetNotifications(request: NotificationListNotificationsRequest) {
  return callGateway("notificationListNotifications", request);
}

function useNotificationsQuery(request: NotificationListNotificationsRequest) {
  return usePagedList({
    queryKey: queryKeys.notifications.notifications(request),
    fetchPage: (cursor?: CursorPageParam) => onGetNotifications({ ...request, ...cursor }),
    nextCursor: getNextCursorPageParam,
    itemsOf: (page) => page.notifications,
    idOf: ({ id }) => id,
  });
}

/** Marks the shown list as read, then reloads it. An entry causes only one reload, even if the server keeps it unread. */
function useMarkShownAsRead(viewType: NotificationDto_ViewType, list: NotificationList, recount: () => unknown) {
  const { mutateAsync: readAll } = useReadAllNotificationsMutation();
  const [handledIds] = useState(() => new Set<string>());

  const read = useStableCallback(async (kind: NotificationDto_ViewType) => {
    const newEntries = list.items.filter(
      ({ id, status }) => status === NotificationDto_Status.UNREAD && !handledIds.has(id),
    );
    await readAll({ viewType: kind });
    recount();
    if (newEntries.length === 0) return;
    for (const { id } of newEntries) handledIds.add(id);
    await queryClient.invalidateQueries({ queryKey: queryKeys.notifications.notifications({ viewType: kind }) });
  });

  const isShown = list.pages.length > 0 && !list.isFetching && !list.error;
  useEffect(() => {
    // The mutation has already reported the failure.
    if (isShown) read(viewType).catch(() => undefined);
  }, [isShown, viewType, read]);
}
