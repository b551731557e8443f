import type { TadaDocumentNode } from "gql.tada";
import graphqlClient from "@/api/graphql/client";
import { getErrorPopUpFormet } from "@/api/graphql/errorReports";
import { openPopup } from "@/ui/overlay/popup/centerPopup";
import { describeFailure, openSignInIfNeeded } from "@/ui/overlay/popup/showFailure";

/** Requests are not cached, because VESK's staff can change their status at any time. */
export const consignmentOptions = { context: { serviceName: "pb" }, fetchPolicy: "no-cache" } as const;
export const logisticsOptions = { context: { serviceName: "pl" }, fetchPolicy: "no-cache" } as const;

export async function changeRequest<Data, Variables extends Record<string, unknown>>(
  mutation: TadaDocumentNode<Data, Variables>,
  variables: NoInfer<Variables>,
) {
  const { data } = await graphqlClient.mutate<Data, Record<string, unknown>>({
    mutation,
    variables,
    ...consignmentOptions,
  });
  return data;
}

export function showFailure(error: unknown) {
  if (!openSignInIfNeeded(error)) openPopup(getErrorPopUpFormet(describeFailure(error).message));
}
