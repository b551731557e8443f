import type { VariablesOf } from "gql.tada";
import graphqlClient from "@/api/graphql/client";
import { USER_LIST_FOLLOW_ITEMS_COUNT } from "@/api/graphql/documents/item";
import { GLOBAL_FROM_AT } from "@/ui/format/time";

/** Likes count whether or not their items are sold. */
export const followCountVariables: VariablesOf<typeof USER_LIST_FOLLOW_ITEMS_COUNT> = {
  listFollowItems: { fromAt: GLOBAL_FROM_AT, statusIn: ["PUBLISHED", "PAID", "SOLD", "SOLD_EXTERNAL"] },
};

/** How many items the person likes, as the server knows it now. Nothing after a failure. */
export async function fetchFollowCount(): Promise<number | undefined> {
  const answer = await graphqlClient
    .query({ query: USER_LIST_FOLLOW_ITEMS_COUNT, variables: followCountVariables, fetchPolicy: "network-only" })
    .catch(() => undefined);
  return answer?.data?.userListFollowItems?.count;
}
