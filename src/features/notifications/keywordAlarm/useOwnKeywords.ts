import { useReactiveVar } from "@apollo/client/react";
import type { NotificationListKeywordNotificationResult } from "@/api/protocol/notification";
import { useInterestKeywordsQuery } from "@/features/notifications/useInterestKeywordsQuery";
import { userVar } from "@/state/user/session";

const none: NotificationListKeywordNotificationResult["keywordNotifications"] = [];

/** Returns the signed-in user's keywords, or an empty list until they have loaded. */
export function useOwnKeywords() {
  const isSignedIn = Boolean(useReactiveVar(userVar)?.id);
  const { data } = useInterestKeywordsQuery({ enabled: isSignedIn });
  return data?.keywordNotifications ?? none;
}
