import { type UseQueryOptions, useQuery } from "@tanstack/react-query";
import { onGetApiDataSingle, requireAnswer } from "@/api/gateway/client";
import type { NotificationListKeywordNotificationResult } from "@/api/protocol/notification";
import { queryKeys } from "@/state/serverLists/queryKeys";

export async function onGetInterestKeywords() {
  const result = await onGetApiDataSingle({ notificationListKeywordNotification: {} });
  return requireAnswer(result, "notificationListKeywordNotification");
}

type Options = Partial<UseQueryOptions<NotificationListKeywordNotificationResult>>;

/** The words whose new items the person wants to hear of. */
export function useInterestKeywordsQuery(options?: Options) {
  return useQuery({ queryKey: queryKeys.keywords.interestKeywords(), queryFn: onGetInterestKeywords, ...options });
}
