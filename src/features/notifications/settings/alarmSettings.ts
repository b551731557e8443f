import type { ResultOf, VariablesOf } from "gql.tada";
import graphqlClient from "@/api/graphql/client";
import {
  MARKETING_ACCEPTANCE_DATE,
  USER_AGREE_ALL_INFORMATIVE_NOTIFICATION,
  USER_UPSERT_MARKETING_ACCEPTANCE,
} from "@/api/graphql/documents/notification";

export type AlarmSettings = NonNullable<ResultOf<typeof MARKETING_ACCEPTANCE_DATE>["userGetUser"]>;

/** Fetches the user's notification settings without the cache. */
export async function fetchAlarmSettings(): Promise<AlarmSettings> {
  const { data } = await graphqlClient.query({ query: MARKETING_ACCEPTANCE_DATE, fetchPolicy: "no-cache" });
  if (!data?.userGetUser) throw new Error("The alarm settings came without a user");
  return data.userGetUser;
}

export function hasAllInformativeAlarms(settings: AlarmSettings) {
  return [
    settings.isChattingNotificationEnabled,
    settings.isPurchaseNotificationEnabled,
    settings.isKeywordNotificationEnabled,
    settings.isCommunityNotificationEnabled,
  ].every(Boolean);
}

/** Turns all alarms on. Fetches the settings first, because the server can only toggle the keyword alarm. */
export async function agreeAllInformativeNotification() {
  const { isKeywordNotificationEnabled } = await fetchAlarmSettings();
  await graphqlClient.mutate({
    mutation: USER_AGREE_ALL_INFORMATIVE_NOTIFICATION,
    variables: {
      upsertChattingNotificationEnabled: true,
      upsertPurchaseNotificationEnabled: true,
      upsertCommunityNotificationEnabled: true,
      isKeywordNotificationEnabled: Boolean(isKeywordNotificationEnabled),
    },
  });
}

type Acceptance = VariablesOf<typeof USER_UPSERT_MARKETING_ACCEPTANCE>["upsertUserMarketingAcceptance"];

/** Changes only the given channels. */
export function acceptMarketing(upsertUserMarketingAcceptance: Acceptance) {
  return graphqlClient.mutate({
    mutation: USER_UPSERT_MARKETING_ACCEPTANCE,
    variables: { upsertUserMarketingAcceptance },
    fetchPolicy: "no-cache",
  });
}
