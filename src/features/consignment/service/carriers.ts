import { makeVar } from "@apollo/client/cache";
import type { ResultOf } from "gql.tada";
import graphqlClient from "@/api/graphql/client";
import { PL_GET_ADDRESS_LIST } from "@/api/graphql/documents/logistics";
import { logisticsOptions } from "@/features/consignment/service/requests";

export type Carrier = ResultOf<typeof PL_GET_ADDRESS_LIST>["userGetDeliveryCompanies"][number];

/** The carriers of the logistics service. Orders use a different list. */
export const deliveryCompanyListVar = makeVar<readonly Carrier[]>([]);

/** True if the last fetch failed. */
export const carriersFailedVar = makeVar(false);

/** Keeps the previous list after a failure. */
export async function loadCarriers() {
  const answer = await graphqlClient.query({ query: PL_GET_ADDRESS_LIST, ...logisticsOptions }).catch(() => undefined);
  carriersFailedVar(!answer);
  if (answer) deliveryCompanyListVar(answer.data?.userGetDeliveryCompanies ?? []);
}
