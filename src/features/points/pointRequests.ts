import graphqlClient from "@/api/graphql/client";
import {
  IS_PARTICIPATED,
  USER_GET_PAYABLE_POINT_AMOUNT,
  USER_LIST_VESKPOINT_TXS,
  USER_PARTICIPATED_INVITATION_CAMPAIGN,
} from "@/api/graphql/documents/event";
import { sendOrFind } from "@/api/outcome";

/** Reloads the cached points after the user has received some, which updates all screens that show them. */
export function reloadPoints() {
  const fetchPolicy = "network-only";
  void Promise.allSettled([
    graphqlClient.query({ query: USER_GET_PAYABLE_POINT_AMOUNT, fetchPolicy }),
    graphqlClient.query({ query: USER_LIST_VESKPOINT_TXS, fetchPolicy }),
    graphqlClient.query({ query: IS_PARTICIPATED, fetchPolicy }),
  ]);
}

async function hasUsedCode(fetchPolicy: "cache-first" | "network-only") {
  return (await graphqlClient.query({ query: IS_PARTICIPATED, fetchPolicy })).data?.isParticipated;
}

/**
 * Sends an invite code. If the response is lost, it checks whether the server now says that the user has entered a
 * code, because a user can enter only one.
 */
export async function redeemInviteCode(inviteCode: string) {
  const hadUsedCode = await hasUsedCode("cache-first").catch(() => undefined);
  await sendOrFind<object>(
    () =>
      graphqlClient.mutate({
        mutation: USER_PARTICIPATED_INVITATION_CAMPAIGN,
        variables: { participateInvitationCampaign: { inviteCode } },
      }),
    async () => (hadUsedCode === false && (await hasUsedCode("network-only")) ? {} : undefined),
  );
  reloadPoints();
}
