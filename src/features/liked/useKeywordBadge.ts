import { useReactiveVar } from "@apollo/client/react";
import { type UseQueryOptions, useQuery } from "@tanstack/react-query";
import { useCallback } from "react";
import { askGateway } from "@/api/gateway/client";
import type { NotificationIsNewRequest, NotificationIsNewResult } from "@/api/protocol/notification";
import { NotificationDto_ViewType } from "@/api/protocol/records/notification";
import { handleNotiVarChangeIsUnreadKeyword } from "@/state/messages/notifications";
import { userVar } from "@/state/person/session";
import { queryClient } from "@/state/serverLists/queryClient";
import { queryKeys } from "@/state/serverLists/queryKeys";

const request: NotificationIsNewRequest = { viewType: NotificationDto_ViewType.KEYWORD };

function onGetNotificationIsNew(request: NotificationIsNewRequest) {
  return askGateway("notificationIsNew", request);
}

/** Whether there is something new of a kind. */
function useNotificationIsNewQuery(
  params: NotificationIsNewRequest,
  options?: Partial<UseQueryOptions<NotificationIsNewResult>>,
) {
  const queryKey = queryKeys.notifications.notificationIsNew(params);
  return useQuery({ queryKey, queryFn: () => onGetNotificationIsNew(params), ...options });
}

/** Gives the check for new items of the person's keywords; it goes by the answer that is held. */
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
