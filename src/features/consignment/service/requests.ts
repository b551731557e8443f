import type { TadaDocumentNode } from "gql.tada";
import graphqlClient from "@/api/graphql/client";
import { getErrorPopUpFormet } from "@/api/graphql/errorReports";
import { openPopup } from "@/ui/popup/centrePopup";
import { describeFailure, offerSignInFor } from "@/ui/popup/explainFailure";

/** Nothing of a request is cached: the staff move it on behind the app's back. */
export const ofConsignment = { context: { serviceName: "pb" }, fetchPolicy: "no-cache" } as const;
export const ofLogistics = { context: { serviceName: "pl" }, fetchPolicy: "no-cache" } as const;

export async function changeRequest<Data, Variables extends Record<string, unknown>>(
  mutation: TadaDocumentNode<Data, Variables>,
  variables: NoInfer<Variables>,
) {
  const { data } = await graphqlClient.mutate<Data, Record<string, unknown>>({ mutation, variables, ...ofConsignment });
  return data;
}

export function showFailure(error: unknown) {
  if (!offerSignInFor(error)) openPopup(getErrorPopUpFormet(describeFailure(error).message));
}
