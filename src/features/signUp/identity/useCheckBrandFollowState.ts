import graphqlClient from "@/api/graphql/client";
import { USER_NEED_TO_BRAND_FOLLOW_CAMPAIGN } from "@/api/graphql/documents/event";

/** Without an answer the brands are left out: they are optional, and the account exists. */
async function onRefetchBrandFollowCampaignStatus(): Promise<boolean> {
  const answer = await graphqlClient
    .query({ query: USER_NEED_TO_BRAND_FOLLOW_CAMPAIGN, fetchPolicy: "network-only" })
    .catch(() => undefined);
  return answer?.data?.userNeedToBrandFollowCampaign ?? false;
}

/** Gives the question whether the member is still to be offered points for following brands. */
export function useCheckBrandFollowState() {
  return { onRefetchBrandFollowCampaignStatus };
}
