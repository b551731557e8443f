import { type UseQueryOptions, useQuery } from "@tanstack/react-query";
import { callGateway } from "@/api/gateway/client";
import type { NotificationListKeywordNotificationResult } from "@/api/protocol/notification";
import { queryKeys } from "@/state/serverLists/queryKeys";

export function onGetInterestKeywords() {
  return callGateway("notificationListKeywordNotification", {});
}

type Options = Partial<UseQueryOptions<NotificationListKeywordNotificationResult>>;

/** Loads the user's alarm keywords. */
export function useInterestKeywordsQuery(options?: Options) {
  return useQuery({ queryKey: queryKeys.keywords.interestKeywords(), queryFn: onGetInterestKeywords, ...options });
}
