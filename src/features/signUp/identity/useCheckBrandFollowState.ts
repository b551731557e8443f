import graphqlClient from "@/api/graphql/client";
import { USER_NEED_TO_BRAND_FOLLOW_CAMPAIGN } from "@/api/graphql/documents/event";

/** Resolves to false after a failure. The sign-up then skips the brands, which are optional. */
async function onRefetchBrandFollowCampaignStatus(): Promise<boolean> {
  const answer = await graphqlClient
    .query({ query: USER_NEED_TO_BRAND_FOLLOW_CAMPAIGN, fetchPolicy: "network-only" })
    .catch(() => undefined);
  return answer?.data?.userNeedToBrandFollowCampaign ?? false;
}

/** Returns a function that checks whether the user can still get points for following brands. */
export function useCheckBrandFollowState() {
  return { onRefetchBrandFollowCampaignStatus };
}
