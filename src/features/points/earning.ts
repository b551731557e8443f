import graphqlClient from "@/api/graphql/client";
import {
  IS_PARTICIPATED,
  USER_GET_PAYABLE_POINT_AMOUNT,
  USER_LIST_VESKPOINT_TXS,
  USER_PARTICIPATED_INVITATION_CAMPAIGN,
} from "@/api/graphql/documents/event";

/** After points were given: every screen that shows them learns of it. */
export function rereadPoints() {
  const fetchPolicy = "network-only";
  void Promise.allSettled([
    graphqlClient.query({ query: USER_GET_PAYABLE_POINT_AMOUNT, fetchPolicy }),
    graphqlClient.query({ query: USER_LIST_VESKPOINT_TXS, fetchPolicy }),
    graphqlClient.query({ query: IS_PARTICIPATED, fetchPolicy }),
  ]);
}

export async function redeemInviteCode(inviteCode: string) {
  await graphqlClient.mutate({
    mutation: USER_PARTICIPATED_INVITATION_CAMPAIGN,
    variables: { participateInvitationCampaign: { inviteCode } },
  });
  rereadPoints();
}
