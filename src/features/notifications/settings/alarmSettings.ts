import type { ResultOf, VariablesOf } from "gql.tada";
import graphqlClient from "@/api/graphql/client";
import {
  MARKETING_ACCEPTANCE_DATE,
  USER_AGREE_ALL_INFORMATIVE_NOTIFICATION,
  USER_UPSERT_MARKETING_ACCEPTANCE,
} from "@/api/graphql/documents/notification";

export type AlarmSettings = NonNullable<ResultOf<typeof MARKETING_ACCEPTANCE_DATE>["userGetUser"]>;

/** What the person lets the shop send, as the server knows it now. */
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

/** The keyword alarm can only be flipped, so its state is read first. */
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

/** The channels that are not named stay as they are. */
export function acceptMarketing(upsertUserMarketingAcceptance: Acceptance) {
  return graphqlClient.mutate({
    mutation: USER_UPSERT_MARKETING_ACCEPTANCE,
    variables: { upsertUserMarketingAcceptance },
    fetchPolicy: "no-cache",
  });
}
