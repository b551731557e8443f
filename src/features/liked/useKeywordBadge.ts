import { useReactiveVar } from "@apollo/client/react";
import { type UseQueryOptions, useQuery } from "@tanstack/react-query";
import { useCallback } from "react";
import { callGateway } from "@/api/gateway/client";
import type { NotificationIsNewRequest, NotificationIsNewResult } from "@/api/protocol/notification";
import { NotificationDto_ViewType } from "@/api/protocol/records/notification";
import { handleNotiVarChangeIsUnreadKeyword } from "@/state/messages/notifications";
import { queryClient } from "@/state/serverLists/queryClient";
import { queryKeys } from "@/state/serverLists/queryKeys";
import { userVar } from "@/state/user/session";

const request: NotificationIsNewRequest = { viewType: NotificationDto_ViewType.KEYWORD };

function onGetNotificationIsNew(request: NotificationIsNewRequest) {
  return callGateway("notificationIsNew", request);
}

/** Whether there are new notifications of the given type. */
function useNotificationIsNewQuery(
  params: NotificationIsNewRequest,
  options?: Partial<UseQueryOptions<NotificationIsNewResult>>,
) {
  const queryKey = queryKeys.notifications.notificationIsNew(params);
  return useQuery({ queryKey, queryFn: () => onGetNotificationIsNew(params), ...options });
}

/** Returns a function that updates the badge for new keyword items from the cached answer. */
export function useKeywordBadge() {
  const isSignedIn = Boolean(useReactiveVar(userVar)?.id);
  const { data } = useNotificationIsNewQuery(request, { enabled: isSignedIn });

  const getIsNewKeyword = useCallback(() => {
    const answer = queryClient.getQueryData<NotificationIsNewResult>(
      queryKeys.notifications.notificationIsNew(request),
    );
    handleNotiVarChangeIsUnreadKeyword(answer?.isNew ?? false);
  }, []);

  return { getIsNewKeyword, isNew: data?.isNew };
}
