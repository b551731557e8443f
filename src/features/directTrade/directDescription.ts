import graphqlClient from "@/api/graphql/client";
import { USER_GET_PAID_PURCHASE_DIRECT_TRANSACTION_DESCRIPTION } from "@/api/graphql/documents/order";
import { sendError } from "@/api/graphql/errorReports";
import { EnumResolverName } from "@/api/graphql/resolverNames";
import { makeUserScopedVar } from "@/session/signOut";

const defaultDirectDescription = { title: "", description: "", purchaseId: "", isBuyer: false };

/** The server's description of the user's paid direct trade. The title is empty if there is none. */
export const directDescriptionVar = makeUserScopedVar(defaultDirectDescription);

export async function loadDirectDescription() {
  try {
    const { data } = await graphqlClient.query({
      query: USER_GET_PAID_PURCHASE_DIRECT_TRANSACTION_DESCRIPTION,
      fetchPolicy: "network-only",
    });
    const trade = data?.userGetPaidPurchaseDirectTransactionDescription;
    directDescriptionVar({
      title: trade?.title ?? "",
      description: trade?.description ?? "",
      purchaseId: trade?.purchaseId ?? "",
      isBuyer: trade?.isBuyer ?? false,
    });
  } catch (error) {
    directDescriptionVar(defaultDirectDescription);
    sendError(EnumResolverName.userGetPaidPurchaseDirectTransactionDescription, error);
  }
}
