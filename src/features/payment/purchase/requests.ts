import type { VariablesOf } from "gql.tada";
import graphqlClient from "@/api/graphql/client";
import {
  ACCEPT_PURCHASE_DIVIDE_PAYMENT,
  BUYER_CANCEL_PURCHASE,
  BUYER_PAID_PURCHASE,
  BUYER_UPSERT_PURCHASE_SHIPPING_ADDRESS,
} from "@/api/graphql/documents/checkout";
import { BUYER_GET_PURCHASE_FOR_SCREEN_PURCHASE } from "@/api/graphql/documents/purchase";
import { reportAndRethrow } from "@/api/graphql/errorReports";
import { EnumResolverName } from "@/api/graphql/resolverNames";
import type { Purchase } from "@/state/buying/checkout";
import type { ShippingAddress } from "@/state/user/userRecord";

export type Acceptance = VariablesOf<typeof ACCEPT_PURCHASE_DIVIDE_PAYMENT>["acceptPurchaseNegotiation"];

/** What is needed to request an existing purchase again. */
export type PurchaseTerms = Pick<Purchase, "id" | "needInspection"> &
  Partial<Pick<Purchase, "transactionType">> & { item: { id: string } };

async function dataOf<Data>(request: Promise<{ data?: Data }>): Promise<Data> {
  const { data } = await request;
  if (!data) throw new Error("The response has no data");
  return data;
}

/** Returns the data of a response. Reports a failure, and throws it. */
export function responseData<Data>(field: EnumResolverName, request: Promise<{ data?: Data }>): Promise<Data> {
  return dataOf(request).catch(reportAndRethrow(field));
}

export async function readPurchase(purchaseId: string) {
  const request = graphqlClient.query({
    query: BUYER_GET_PURCHASE_FOR_SCREEN_PURCHASE,
    variables: { purchaseId },
    fetchPolicy: "no-cache",
    // Without this, an earlier query could be reused whose response does not include the last change.
    context: { queryDeduplication: false },
  });
  return (await responseData(EnumResolverName.buyerGetPurchase, request)).buyerGetPurchase;
}

export async function storeAddress(purchaseId: string, { name, address }: ShippingAddress) {
  const { postalCode, jibunAddress, roadAddress, englishAddress, phoneNumber, detail, coordinates } = address;
  const buyerUpsertPurchaseShippingAddressInput = {
    purchaseId,
    name,
    postalCode,
    jibunAddress,
    roadAddress,
    englishAddress,
    phoneNumber,
    detail: detail || "상세주소없음",
    lat: coordinates?.lat,
    lng: coordinates?.lng,
  };
  const request = graphqlClient.mutate({
    mutation: BUYER_UPSERT_PURCHASE_SHIPPING_ADDRESS,
    variables: { buyerUpsertPurchaseShippingAddressInput },
  });
  await responseData(EnumResolverName.buyerUpsertPurchaseShippingAddress, request);
}

/**
 * Starts the payment. Registered cards are charged at once; other methods create a payment that waits for the money.
 */
export async function acceptPurchase(acceptPurchaseNegotiation: Acceptance): Promise<Purchase> {
  const request = graphqlClient.mutate({
    mutation: ACCEPT_PURCHASE_DIVIDE_PAYMENT,
    variables: { acceptPurchaseNegotiation },
  });
  return (await responseData(EnumResolverName.acceptPurchaseNegotiation, request)).acceptPurchaseNegotiation;
}

export async function cancelAcceptance(purchaseId: string) {
  const variables = { cancelPurchaseSellerNegotiationAcceptance: { purchaseId } };
  const request = graphqlClient.mutate({ mutation: BUYER_CANCEL_PURCHASE, variables });
  await responseData(EnumResolverName.buyerCancelPurchaseSellerNegotiationAcceptance, request);
}

export async function markPaid(paidPurchaseInput: VariablesOf<typeof BUYER_PAID_PURCHASE>["paidPurchaseInput"]) {
  const request = graphqlClient.mutate({ mutation: BUYER_PAID_PURCHASE, variables: { paidPurchaseInput } });
  await responseData(EnumResolverName.buyerPaidPurchase, request);
}
