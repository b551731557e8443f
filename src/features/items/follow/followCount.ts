import type { VariablesOf } from "gql.tada";
import graphqlClient from "@/api/graphql/client";
import { USER_LIST_FOLLOW_ITEMS_COUNT } from "@/api/graphql/documents/item";
import { GLOBAL_FROM_AT } from "@/ui/format/time";

/** Sold items are included. */
export const followCountVariables: VariablesOf<typeof USER_LIST_FOLLOW_ITEMS_COUNT> = {
  listFollowItems: { fromAt: GLOBAL_FROM_AT, statusIn: ["PUBLISHED", "PAID", "SOLD", "SOLD_EXTERNAL"] },
};

/** Fetches how many items the user follows. Resolves to undefined after a failure. */
export async function fetchFollowCount(): Promise<number | undefined> {
  const answer = await graphqlClient
    .query({ query: USER_LIST_FOLLOW_ITEMS_COUNT, variables: followCountVariables, fetchPolicy: "network-only" })
    .catch(() => undefined);
  return answer?.data?.userListFollowItems?.count;
}
