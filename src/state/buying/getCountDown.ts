import graphqlClient from "@/api/graphql/client";
import { USER_GET_COUNTDOWN_PURCHASE } from "@/api/graphql/documents/purchase";
import { loadUntilDone } from "@/api/recovery";

/** Refetches the deadlines of the user's orders into the cache, where the screens read them. */
export function getCountDown() {
  loadUntilDone(() => graphqlClient.query({ query: USER_GET_COUNTDOWN_PURCHASE, fetchPolicy: "network-only" }));
}
