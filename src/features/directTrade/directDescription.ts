import graphqlClient from "@/api/graphql/client";
import { USER_GET_PAID_PURCHASE_DIRECT_TRANSACTION_DESCRIPTION } from "@/api/graphql/documents/order";
import { sendError } from "@/api/graphql/errorReports";
import { EnumResolverName } from "@/api/graphql/resolverNames";
import { makePersonalVar } from "@/session/signOut";

const defaultDirectDescription = { title: "", description: "", purchaseId: "", isBuyer: false };

/** What the server says of the person's paid direct trade. Without a title there is none. */
export const directDescriptionVar = makePersonalVar(defaultDirectDescription);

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
