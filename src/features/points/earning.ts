import graphqlClient from "@/api/graphql/client";
import {
  IS_PARTICIPATED,
  USER_GET_PAYABLE_POINT_AMOUNT,
  USER_LIST_VESKPOINT_TXS,
  USER_PARTICIPATED_INVITATION_CAMPAIGN,
} from "@/api/graphql/documents/event";
import { sendOrFind } from "@/api/outcome";

/** After points were given: every screen that shows them learns of it. */
export function rereadPoints() {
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

/** A user can enter one code. That the server says so now, and did not before, proves a lost answer. */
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
  rereadPoints();
}
