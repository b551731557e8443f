import graphqlClient from "@/api/graphql/client";
import { USER_GET_PAID_PURCHASE_DIRECT_TRANSACTION_DESCRIPTION } from "@/api/graphql/documents/order";
import { reportAndRethrow } from "@/api/graphql/errorReports";
import { EnumResolverName } from "@/api/graphql/resolverNames";
import { loadUntilDone } from "@/api/recovery";
import { makeUserScopedVar } from "@/session/signOut";
import { doNothing } from "@/state/doNothing";
import { rememberUser } from "@/state/user/session";

const defaultDirectDescription = { title: "", description: "", purchaseId: "", isBuyer: false };

/** The server's description of the user's paid direct trade. The title is empty if there is none. */
export const directDescriptionVar = makeUserScopedVar(defaultDirectDescription);

async function load() {
  const isSameUser = rememberUser();
  const { data } = await graphqlClient
    .query({ query: USER_GET_PAID_PURCHASE_DIRECT_TRANSACTION_DESCRIPTION, fetchPolicy: "network-only" })
    .catch(reportAndRethrow(EnumResolverName.userGetPaidPurchaseDirectTransactionDescription));
  if (!isSameUser()) return;
  const trade = data?.userGetPaidPurchaseDirectTransactionDescription;
  directDescriptionVar({
    title: trade?.title ?? "",
    description: trade?.description ?? "",
    purchaseId: trade?.purchaseId ?? "",
    isBuyer: trade?.isBuyer ?? false,
  });
}

let stopLoading = doNothing;

/** Keeps the current description until the new one has loaded. */
export function loadDirectDescription() {
  stopLoading();
  stopLoading = loadUntilDone(load);
}
