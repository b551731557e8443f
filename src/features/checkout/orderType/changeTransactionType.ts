import graphqlClient from "@/api/graphql/client";
import { BUYER_UPDATE_PURCHASE_TRANSACTION_TYPE } from "@/api/graphql/documents/checkout";
import type { PurchaseTransactionTypeEnum } from "@/api/graphql/enums";
import { sendError } from "@/api/graphql/errorReports";
import { EnumResolverName } from "@/api/graphql/resolverNames";
import { readServerError } from "@/api/serverError";
import { inTurn } from "@/features/payment/purchase/turns";
import {
  handlePointInputValue,
  handleSetPurchaseData,
  handleWillBeUsedVeskPoint,
  type Purchase,
} from "@/state/buying/checkout";
import { handlePurchaseVarBuyerGetPurchase, handlePurchaseVarType } from "@/state/buying/purchase";
import { closePopup } from "@/ui/popup/centrePopup";
import { handleOpenToastMessage } from "@/ui/popup/toast";

export function storePurchase(purchase: Purchase) {
  handleSetPurchaseData(purchase);
  handlePurchaseVarBuyerGetPurchase(purchase);
}

/** Trades the purchase in another way. Points are chosen anew, for the price has changed. */
export async function changeTransactionType(
  purchaseId: string,
  transactionType: PurchaseTransactionTypeEnum,
): Promise<Purchase> {
  const { data } = await inTurn(() =>
    graphqlClient.mutate({
      mutation: BUYER_UPDATE_PURCHASE_TRANSACTION_TYPE,
      variables: { buyerUpdatePurchaseTransactionTypeInput: { purchaseId, transactionType } },
    }),
  );
  if (!data) throw new Error("The server did not answer with a purchase");
  const purchase = data.buyerUpdatePurchaseTransactionType;
  handlePointInputValue(0);
  handleWillBeUsedVeskPoint(0);
  storePurchase(purchase);
  handlePurchaseVarType(purchase.transactionType === "INSPECTION");
  return purchase;
}

/** Tells what the server has against the change. Answers whether it said anything. */
export function explainRefusedChange(error: unknown): boolean {
  sendError(EnumResolverName.buyerUpdatePurchaseTransactionType, error);
  const { title, message } = readServerError(error);
  const text = message || title;
  if (!text) return false;
  closePopup();
  handleOpenToastMessage(text);
  return true;
}
