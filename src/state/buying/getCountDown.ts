import graphqlClient from "@/api/graphql/client";
import { USER_GET_COUNTDOWN_PURCHASE } from "@/api/graphql/documents/purchase";

/** Asks anew by when the person must act on an order. The screens that show it read it from the cache. */
export function getCountDown() {
  graphqlClient.query({ query: USER_GET_COUNTDOWN_PURCHASE, fetchPolicy: "network-only" }).catch(() => undefined);
}
