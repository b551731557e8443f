import graphqlClient from "@/api/graphql/client";
import { BUYER_CREATE_PURCHASE } from "@/api/graphql/documents/checkout";
import { EnumScreenNames } from "@/config/screenNames";
import type { TypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import type { Purchase } from "@/state/buying/checkout";
import { isReported, leaveToTakeBack, openPaymentOf } from "@/state/buying/openPayments";
import { EnumBottomModalCategory } from "@/ui/popup/bottomModal";

/** Orders and chats hang on a purchase. The server gives back the one that this person has of the item already. */
export async function createPurchase(itemId: string) {
  const { data } = await graphqlClient.mutate({
    mutation: BUYER_CREATE_PURCHASE,
    variables: { createPurchaseInput: { itemId, needInspection: false } },
  });
  if (!data) throw new Error("The server did not answer with a purchase");
  return data.buyerCreatePurchase;
}

/** Which question comes before the checkout. */
export function orderTypeSheet({ item }: Purchase) {
  if (item?.isConsignment) return EnumBottomModalCategory.OrderTypeDidirerud;
  if (item?.isOnlyInspection) return EnumBottomModalCategory.OrderTypeOnlyInspection;
  return EnumBottomModalCategory.OrderType;
}

/**
 * Shows the payment that the buyer has made, whether the shop has confirmed it or not: other terms would take the purchase
 * back. Gives false when there is none: a payment that was only begun is given up.
 */
export function showOpenPayment(purchase: Purchase, navigate: TypeCastedNavigate): boolean {
  const { id: purchaseId, item: product, payAmount } = purchase;
  const isMade = purchase.status === "PAID" || isReported(purchase);
  if (isMade) navigate(EnumScreenNames.ScreenPurchaseComplete, { product, payAmount, purchaseId, buyNow: true });
  else if (openPaymentOf(purchaseId)) leaveToTakeBack(purchaseId);
  return isMade;
}
