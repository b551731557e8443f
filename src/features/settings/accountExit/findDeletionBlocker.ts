import graphqlClient from "@/api/graphql/client";
import { USER_LIST_PENALTIES_IN_PENDING_STATUS } from "@/api/graphql/documents/myPage";
import { PB_USER_CHECK_AVAILABLE_REQUESTED_ITEM_LIST } from "@/api/graphql/documents/returnRequest";

async function owesPenalty() {
  const answer = await graphqlClient
    .query({ query: USER_LIST_PENALTIES_IN_PENDING_STATUS, fetchPolicy: "network-only" })
    .catch(() => undefined);
  return Boolean(answer?.data?.userListPenaltiesInPendingStatus.length);
}

/** Resolves to true on failure, because the user may have items in consignment. */
async function hasConsignment() {
  const answer = await graphqlClient
    .query({
      query: PB_USER_CHECK_AVAILABLE_REQUESTED_ITEM_LIST,
      context: { serviceName: "pb" },
      fetchPolicy: "network-only",
    })
    .catch(() => undefined);
  return answer?.data?.userCheckAvailableRequestedItemList ?? true;
}

/** Returns the texts that explain why the account cannot be deleted yet. Undefined if it can. */
export async function findDeletionBlocker() {
  if (await owesPenalty())
    return { title: "페널티 결제를 완료해주세요.", subtitle: "페널티 결제가 완료된 후\n 다시 시도해주세요." };
  if (await hasConsignment()) {
    return {
      title: "상담 또는 거래 진행중인\n 위탁건이 있습니다.",
      subtitle: "상담 또는 거래 진행중인 위탁건이\n 완료된 후 다시 시도해주세요",
    };
  }
  return undefined;
}
