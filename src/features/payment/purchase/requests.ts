import type { VariablesOf } from "gql.tada";
import graphqlClient from "@/api/graphql/client";
import {
  ACCEPT_PURCHASE_DIVIDE_PAYMENT,
  BUYER_CANCEL_PURCHASE,
  BUYER_CREATE_PURCHASE,
  BUYER_PAID_PURCHASE,
  BUYER_UPSERT_PURCHASE_SHIPPING_ADDRESS,
} from "@/api/graphql/documents/checkout";
import { BUYER_GET_PURCHASE_FOR_SCREEN_PURCHASE } from "@/api/graphql/documents/purchase";
import { sendError } from "@/api/graphql/errorReports";
import { EnumResolverName } from "@/api/graphql/resolverNames";
import type { Purchase } from "@/state/buying/checkout";
import type { ShippingAddress } from "@/state/person/userRecord";

export type Acceptance = VariablesOf<typeof ACCEPT_PURCHASE_DIVIDE_PAYMENT>["acceptPurchaseNegotiation"];

/** What it takes to ask for a purchase again. */
export type PurchaseTerms = Pick<Purchase, "id" | "needInspection"> &
  Partial<Pick<Purchase, "transactionType">> & { item: { id: string } };

/** A failure is reported under the field's name, and thrown on. */
export async function answerOf<Data>(field: EnumResolverName, request: Promise<{ data?: Data }>): Promise<Data> {
  try {
    const { data } = await request;
    if (!data) throw new Error("The server did not answer");
    return data;
  } catch (error) {
    sendError(field, error);
    throw error;
  }
}

/** The server gives back the purchase that the buyer has of the item already, also a paid one. */
export async function createPurchase({ item, needInspection, transactionType }: PurchaseTerms): Promise<Purchase> {
  const variables = { createPurchaseInput: { itemId: item.id, needInspection, transactionType } };
  const request = graphqlClient.mutate({ mutation: BUYER_CREATE_PURCHASE, variables });
  return (await answerOf(EnumResolverName.buyerCreatePurchase, request)).buyerCreatePurchase;
}

export async function readPurchase(purchaseId: string) {
  const request = graphqlClient.query({
    query: BUYER_GET_PURCHASE_FOR_SCREEN_PURCHASE,
    variables: { purchaseId },
    fetchPolicy: "no-cache",
    // The answer to a read that was sent before the last change would not show that change.
    context: { queryDeduplication: false },
  });
  return (await answerOf(EnumResolverName.buyerGetPurchase, request)).buyerGetPurchase;
}

export async function storeAddress(purchaseId: string, { name, address }: ShippingAddress) {
  const { postalCode, jibunAddress, roadAddress, englishAddress, phoneNumber, detail, coordinates } = address;
  const buyerUpsertPurchaseShippingAddressInput = {
    ...{ purchaseId, name, postalCode, jibunAddress, roadAddress, englishAddress, phoneNumber },
    detail: detail || "상세주소없음",
    lat: coordinates?.lat,
    lng: coordinates?.lng,
  };
  const request = graphqlClient.mutate({
    mutation: BUYER_UPSERT_PURCHASE_SHIPPING_ADDRESS,
    variables: { buyerUpsertPurchaseShippingAddressInput },
  });
  await answerOf(EnumResolverName.buyerUpsertPurchaseShippingAddress, request);
}

/** Starts the payment. Registered cards are charged by it; other ways leave a payment that waits for its money. */
export async function acceptPurchase(acceptPurchaseNegotiation: Acceptance): Promise<Purchase> {
  const request = graphqlClient.mutate({
    mutation: ACCEPT_PURCHASE_DIVIDE_PAYMENT,
    variables: { acceptPurchaseNegotiation },
  });
  return (await answerOf(EnumResolverName.acceptPurchaseNegotiation, request)).acceptPurchaseNegotiation;
}

export async function withdrawAcceptance(purchaseId: string) {
  const variables = { cancelPurchaseSellerNegotiationAcceptance: { purchaseId } };
  const request = graphqlClient.mutate({ mutation: BUYER_CANCEL_PURCHASE, variables });
  await answerOf(EnumResolverName.buyerCancelPurchaseSellerNegotiationAcceptance, request);
}

export async function markPaid(paidPurchaseInput: VariablesOf<typeof BUYER_PAID_PURCHASE>["paidPurchaseInput"]) {
  const request = graphqlClient.mutate({ mutation: BUYER_PAID_PURCHASE, variables: { paidPurchaseInput } });
  await answerOf(EnumResolverName.buyerPaidPurchase, request);
}
