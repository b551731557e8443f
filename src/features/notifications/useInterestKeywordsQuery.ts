import { type UseQueryOptions, useQuery } from "@tanstack/react-query";
import { askGateway } from "@/api/gateway/client";
import type { NotificationListKeywordNotificationResult } from "@/api/protocol/notification";
import { queryKeys } from "@/state/serverLists/queryKeys";

export function onGetInterestKeywords() {
  return askGateway("notificationListKeywordNotification", {});
}

type Options = Partial<UseQueryOptions<NotificationListKeywordNotificationResult>>;

/** The words whose new items the person wants to hear of. */
export function useInterestKeywordsQuery(options?: Options) {
  return useQuery({ queryKey: queryKeys.keywords.interestKeywords(), queryFn: onGetInterestKeywords, ...options });
}
