import graphqlClient from "@/api/graphql/client";
import { USER_LIST_BRANDPAY_METHODS } from "@/api/graphql/documents/brandPay";
import { EnumResolverName } from "@/api/graphql/resolverNames";
import { answerOf } from "@/features/payment/purchase/requests";
import { makePersonalVar } from "@/session/signOut";
import {
  type BrandPayMethod,
  type BrandPayTile,
  handleBrandPayMethods,
  handleVeskPayPaymentMethods,
} from "@/state/buying/brandPay";

export const isRegistered = (tile: BrandPayTile): tile is BrandPayMethod => !tile.addCard && Boolean(tile.id);

/** The last request for them failed: what is held does not say which cards the buyer has. */
export const areMethodsUnknownVar = makePersonalVar(false);

let asked = 0;

/** Fetches the buyer's cards and accounts with what they offer at that amount. A failure leaves the former ones, and gives false. */
export async function loadBrandPayMethods(payAmount: number) {
  asked += 1;
  const own = asked;
  areMethodsUnknownVar(false);
  const request = graphqlClient.query({
    query: USER_LIST_BRANDPAY_METHODS,
    variables: { listBrandPayPaymentMethods: { payAmount } },
    fetchPolicy: "network-only",
  });
  const data = await answerOf(EnumResolverName.userListBrandPayPaymentMethods, request).catch(() => undefined);
  if (own !== asked) return Boolean(data);
  if (!data) {
    areMethodsUnknownVar(true);
    return false;
  }

  const methods = data.userListBrandPayPaymentMethods ?? [];
  handleBrandPayMethods(methods);
  handleVeskPayPaymentMethods(methods, methods.find(({ promotions }) => promotions.length > 0)?.promotions ?? []);
  return true;
}
