import graphqlClient from "@/api/graphql/client";
import { BUYER_CREATE_PURCHASE } from "@/api/graphql/documents/checkout";
import type { Purchase } from "@/state/buying/checkout";
import { EnumBottomModalCategory } from "@/ui/overlay/bottomModal/bottomModal";

/**
 * Creates the user's purchase of an item, which the checkout and the chat need. The server returns the existing
 * purchase if there is one, also if it is paid.
 */
export async function createPurchase(
  itemId: string,
  { needInspection = false, transactionType }: Partial<Pick<Purchase, "needInspection" | "transactionType">> = {},
): Promise<Purchase> {
  const { data } = await graphqlClient.mutate({
    mutation: BUYER_CREATE_PURCHASE,
    variables: { createPurchaseInput: { itemId, needInspection, transactionType } },
  });
  if (!data) throw new Error("The server did not answer with a purchase");
  return data.buyerCreatePurchase;
}

/** Returns the sheet in which the buyer chooses the order type before the checkout. */
export function orderTypeSheet({ item }: Purchase) {
  if (item?.isConsignment) return EnumBottomModalCategory.OrderTypeDidirerud;
  if (item?.isOnlyInspection) return EnumBottomModalCategory.OrderTypeOnlyInspection;
  return EnumBottomModalCategory.OrderType;
}
