import graphqlClient from "@/api/graphql/client";
import { BUYER_UPDATE_PURCHASE_TRANSACTION_TYPE } from "@/api/graphql/documents/checkout";
import type { PurchaseTransactionTypeEnum } from "@/api/graphql/enums";
import { sendError } from "@/api/graphql/errorReports";
import { EnumResolverName } from "@/api/graphql/resolverNames";
import { isOutcomeUnknown } from "@/api/outcome";
import { isWordedForUser } from "@/api/serverError";
import { readPurchase } from "@/features/payment/purchase/requests";
import { inTurn } from "@/features/payment/purchase/turns";
import {
  handlePointInputValue,
  handleSetPurchaseData,
  handleWillBeUsedVeskPoint,
  type Purchase,
} from "@/state/buying/checkout";
import { handlePurchaseVarBuyerGetPurchase, handlePurchaseVarType } from "@/state/buying/purchase";
import { closePopup } from "@/ui/popup/centrePopup";
import { describeFailure, toastFailure } from "@/ui/popup/explainFailure";
import { handleOpenToastMessage } from "@/ui/popup/toast";

export function storePurchase(purchase: Purchase) {
  handleSetPurchaseData(purchase);
  handlePurchaseVarBuyerGetPurchase(purchase);
}

async function sendChange(purchaseId: string, transactionType: PurchaseTransactionTypeEnum): Promise<Purchase> {
  try {
    const { data } = await graphqlClient.mutate({
      mutation: BUYER_UPDATE_PURCHASE_TRANSACTION_TYPE,
      variables: { buyerUpdatePurchaseTransactionTypeInput: { purchaseId, transactionType } },
    });
    if (!data) throw new Error("The server did not answer with a purchase");
    return data.buyerUpdatePurchaseTransactionType;
  } catch (error) {
    const current = isOutcomeUnknown(error) ? await readPurchase(purchaseId).catch(() => undefined) : undefined;
    if (current?.transactionType === transactionType) return current;
    throw error;
  }
}

/** Trades the purchase in another way. Points are chosen again, because the price has changed. */
export async function changeTransactionType(
  purchaseId: string,
  transactionType: PurchaseTransactionTypeEnum,
): Promise<Purchase> {
  const purchase = await inTurn(() => sendChange(purchaseId, transactionType));
  handlePointInputValue(0);
  handleWillBeUsedVeskPoint(0);
  storePurchase(purchase);
  handlePurchaseVarType(purchase.transactionType === "INSPECTION");
  return purchase;
}

/** Tells that the change was not made. Gives true when the server has said why. */
export function explainRefusedChange(error: unknown): boolean {
  sendError(EnumResolverName.buyerUpdatePurchaseTransactionType, error);
  const isWorded = isWordedForUser(error);
  closePopup();
  if (isWorded) toastFailure(error);
  else handleOpenToastMessage(`거래방법을 변경하지 못했습니다.\n${describeFailure(error).message}`);
  return isWorded;
}
