import { useReactiveVar } from "@apollo/client/react";
import { useEffect } from "react";
import graphqlClient from "@/api/graphql/client";
import { GET_MAIN_DESIGNERS } from "@/api/graphql/documents/designer";
import { loadUntilDone } from "@/api/recovery";
import { filterMainDesignerListVar } from "@/state/search/filterModals";

async function loadMainDesigners() {
  const { data } = await graphqlClient.query({ query: GET_MAIN_DESIGNERS, fetchPolicy: "network-only" });
  if (data?.userListMainDesigners.length) filterMainDesignerListVar(data.userListMainDesigners);
}

/** Loads the brands that the brand filter lists first. */
export function useGetMainDesignerForFilter() {
  const isEmpty = useReactiveVar(filterMainDesignerListVar).length === 0;

  useEffect(() => (isEmpty ? loadUntilDone(loadMainDesigners) : undefined), [isEmpty]);
}
