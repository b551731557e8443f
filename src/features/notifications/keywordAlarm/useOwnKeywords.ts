import { useReactiveVar } from "@apollo/client/react";
import type { NotificationListKeywordNotificationResult } from "@/api/protocol/notification";
import { useInterestKeywordsQuery } from "@/features/notifications/useInterestKeywordsQuery";
import { userVar } from "@/state/person/session";

const none: NotificationListKeywordNotificationResult["keywordNotifications"] = [];

/** The keywords of the person who is signed in. As long as they are not known, none is. */
export function useOwnKeywords() {
  const isSignedIn = Boolean(useReactiveVar(userVar)?.id);
  const { data } = useInterestKeywordsQuery({ enabled: isSignedIn });
  return data?.keywordNotifications ?? none;
}
