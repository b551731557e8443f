import graphqlClient from "@/api/graphql/client";
import { USER_LIST_BRANDPAY_METHODS } from "@/api/graphql/documents/brandPay";
import { EnumResolverName } from "@/api/graphql/resolverNames";
import { responseData } from "@/features/payment/purchase/requests";
import { makeUserScopedVar } from "@/session/signOut";
import {
  type BrandPayMethod,
  type BrandPayTile,
  handleBrandPayMethods,
  handleVeskPayPaymentMethods,
} from "@/state/buying/brandPay";
import { keepPage } from "@/state/pageVar";
import { createLatestCheck } from "@/ui/timing/createLatestCheck";

export const isRegistered = (tile: BrandPayTile): tile is BrandPayMethod => !tile.addCard && Boolean(tile.id);

/** True if the last request for the methods failed, so that the stored list may be wrong. */
export const haveMethodsFailedVar = makeUserScopedVar(false);

const beginRequest = createLatestCheck();

/**
 * Fetches the buyer's cards and bank accounts, with their offers for this amount. Returns false on failure, and keeps
 * the previous methods.
 */
export async function loadBrandPayMethods(payAmount: number) {
  const isLatest = beginRequest();
  const runInPage = keepPage();
  haveMethodsFailedVar(false);
  const request = graphqlClient.query({
    query: USER_LIST_BRANDPAY_METHODS,
    variables: { listBrandPayPaymentMethods: { payAmount } },
    fetchPolicy: "network-only",
  });
  const data = await responseData(EnumResolverName.userListBrandPayPaymentMethods, request).catch(() => undefined);
  if (!isLatest()) return Boolean(data);
  if (!data) {
    haveMethodsFailedVar(true);
    return false;
  }

  const methods = data.userListBrandPayPaymentMethods ?? [];
  handleBrandPayMethods(methods);
  const promotions = methods.find((method) => method.promotions.length > 0)?.promotions ?? [];
  runInPage(() => handleVeskPayPaymentMethods(methods, promotions));
  return true;
}
