import { useEffect } from "react";
import graphqlClient from "@/api/graphql/client";
import { USER_LIST_TOP10_DESIGNERS } from "@/api/graphql/documents/designer";
import { sendError } from "@/api/graphql/errorReports";
import { EnumResolverName } from "@/api/graphql/resolverNames";
import { loadUntilDone } from "@/api/recovery";
import { handleUpdateMostPopularBrands, mostPopularBrandsVar } from "@/state/search/searchSelection";

async function load() {
  if (mostPopularBrandsVar()?.length) return;
  try {
    const { data } = await graphqlClient.query({ query: USER_LIST_TOP10_DESIGNERS, fetchPolicy: "network-only" });
    handleUpdateMostPopularBrands(data?.userListTop10Designers ?? []);
  } catch (error) {
    sendError(EnumResolverName.userListTop10Designers, error);
    throw error;
  }
}

/** Loads the most popular brands unless they are loaded already. */
export function useSetMostPopularBrands() {
  useEffect(() => loadUntilDone(load), []);
}
