import graphqlClient from "@/api/graphql/client";
import { USER_LIST_BRANDPAY_METHODS } from "@/api/graphql/documents/brandPay";
import { EnumResolverName } from "@/api/graphql/resolverNames";
import { responseData } from "@/features/payment/purchase/requests";
import {
  type BrandPayMethod,
  type BrandPayTile,
  handleBrandPayMethods,
  handleVeskPayPaymentMethods,
} from "@/state/buying/brandPay";
import { keepPage, makePageVar } from "@/state/pageVar";

export const isRegistered = (tile: BrandPayTile): tile is BrandPayMethod => !tile.addCard && Boolean(tile.id);

/** The last request for the methods. After a failure, the stored list may be wrong. */
export const methodsRequestVar = makePageVar({ hasFailed: false });

/**
 * Fetches the buyer's cards and bank accounts, with their offers for this amount. Returns false on failure, and keeps
 * the previous methods.
 */
export async function loadBrandPayMethods(payAmount: number) {
  const runInPage = keepPage();
  const request = methodsRequestVar({ hasFailed: false });
  const answer = graphqlClient.query({
    query: USER_LIST_BRANDPAY_METHODS,
    variables: { listBrandPayPaymentMethods: { payAmount } },
    fetchPolicy: "network-only",
  });
  const data = await responseData(EnumResolverName.userListBrandPayPaymentMethods, answer).catch(() => undefined);
  if (runInPage(methodsRequestVar) !== request) return Boolean(data);
  if (!data) {
    runInPage(() => methodsRequestVar({ hasFailed: true }));
    return false;
  }

  const methods = data.userListBrandPayPaymentMethods ?? [];
  handleBrandPayMethods(methods);
  const promotions = methods.find((method) => method.promotions.length > 0)?.promotions ?? [];
  runInPage(() => handleVeskPayPaymentMethods(methods, promotions));
  return true;
}
