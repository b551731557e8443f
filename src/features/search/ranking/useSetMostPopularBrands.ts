/*
 * Fetches the top designers once a component mounts and keeps them in a shared variable outside
 * the component. A list that is already there ends the load before any request is sent.
 */
import { useEffect } from "react";
import graphqlClient from "@/api/graphql/client";
import { USER_LIST_TOP10_DESIGNERS } from "@/api/graphql/documents/designer";
import { reportAndRethrow } from "@/api/graphql/errorReports";
import { EnumResolverName } from "@/api/graphql/resolverNames";
import { isOutcomeUnknown } from "@/api/outcome";
import { loadUntilDone } from "@/api/recovery";
import { handleUpdateMostPopularBrands, mostPopularBrandsVar } from "@/state/search/searchSelection";

async function load() {
  // An empty list does not count as loaded, so one left by a refusal or an empty answer is
  // requested again on the next call.
  if (mostPopularBrandsVar()?.length) return;
  const { data } = await graphqlClient
    .query({ query: USER_LIST_TOP10_DESIGNERS, fetchPolicy: "network-only" })
    .catch((error) => {
      // After a refusal, the next attempt may be far away.
      if (!isOutcomeUnknown(error)) handleUpdateMostPopularBrands([]);
      return reportAndRethrow(EnumResolverName.userListTop10Designers)(error);
    });
  // An answer without a list is stored as an empty array.
  handleUpdateMostPopularBrands(data?.userListTop10Designers ?? []);
}

/** Loads the most popular brands unless they are loaded already. */
export function useSetMostPopularBrands() {
  useEffect(() => loadUntilDone(load), []);
}
