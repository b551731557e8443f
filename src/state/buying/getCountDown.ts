import graphqlClient from "@/api/graphql/client";
import { USER_GET_COUNTDOWN_PURCHASE } from "@/api/graphql/documents/purchase";
import { loadUntilDone } from "@/api/recovery";
import { doNothing } from "@/state/doNothing";

let stopLoading = doNothing;

/** Refetches the deadlines of the user's orders into the cache, where the screens read them. */
export function getCountDown() {
  stopLoading();
  stopLoading = loadUntilDone(() =>
    graphqlClient.query({ query: USER_GET_COUNTDOWN_PURCHASE, fetchPolicy: "network-only" }),
  );
}
