import { makeVar } from "@apollo/client/cache";
import type { ResultOf } from "gql.tada";
import graphqlClient from "@/api/graphql/client";
import { PL_GET_ADDRESS_LIST } from "@/api/graphql/documents/logistics";
import { ofLogistics } from "@/features/consignment/service/requests";

export type Carrier = ResultOf<typeof PL_GET_ADDRESS_LIST>["userGetDeliveryCompanies"][number];

/** The logistics service has a list of its own, apart from that of the orders. */
export const deliveryCompanyListVar = makeVar<readonly Carrier[]>([]);

/** The last question for them got no answer. */
export const carriersFailedVar = makeVar(false);

/** After a failure the list stays as it was. */
export async function loadCarriers() {
  const answer = await graphqlClient.query({ query: PL_GET_ADDRESS_LIST, ...ofLogistics }).catch(() => undefined);
  carriersFailedVar(!answer);
  if (answer) deliveryCompanyListVar(answer.data?.userGetDeliveryCompanies ?? []);
}
