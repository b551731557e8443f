import graphqlClient from "@/api/graphql/client";
import { BUYER_CREATE_PURCHASE } from "@/api/graphql/documents/checkout";

/** Orders and chats hang on a purchase. The server gives back the one that this person has of the item already. */
export async function createPurchase(itemId: string) {
  const { data } = await graphqlClient.mutate({
    mutation: BUYER_CREATE_PURCHASE,
    variables: { createPurchaseInput: { itemId, needInspection: false } },
  });
  if (!data) throw new Error("The server did not answer with a purchase");
  return data.buyerCreatePurchase;
}
