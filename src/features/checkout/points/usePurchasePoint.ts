import { useQuery, useReactiveVar } from "@apollo/client/react";
import { useEffect } from "react";
import graphqlClient from "@/api/graphql/client";
import { BUYER_UPSERT_PURCHASE_VESK_POINT } from "@/api/graphql/documents/checkout";
import { USER_GET_PAYABLE_POINT_AMOUNT } from "@/api/graphql/documents/event";
import { EnumResolverName } from "@/api/graphql/resolverNames";
import { changeOfTerms } from "@/features/checkout/changeTerms";
import { typedPoints } from "@/features/checkout/points/typedPoints";
import { answerOf } from "@/features/payment/purchase/requests";
import { hideKeyboard } from "@/platform/keyboard";
import { handlePointInputValue, type Purchase, pointInputValueVar, purchaseInfoVar } from "@/state/buying/checkout";
import { handleOpenToastMessage, sayFailed } from "@/ui/popup/toast";

/** Points that stay in the field would look spent. */
function showHeldPoints(purchaseId: string) {
  const { id, usedVeskPointAmount = 0 } = purchaseInfoVar().purchase;
  if (id !== purchaseId || pointInputValueVar() === usedVeskPointAmount) return;
  handlePointInputValue(usedVeskPointAmount);
  sayFailed();
}

/** The field is read when the request's turn comes: a coupon that went before it may have emptied it. */
const applyPoints = changeOfTerms(async (purchaseId: string) => {
  const veskPointAmount = pointInputValueVar();
  const variables = { buyerUpsertPurchaseVeskPointInput: { purchaseId, veskPointAmount } };
  const request = graphqlClient.mutate({ mutation: BUYER_UPSERT_PURCHASE_VESK_POINT, variables });
  try {
    return (await answerOf(EnumResolverName.buyerUpsertPurchaseVeskPoint, request)).buyerUpsertPurchaseVeskPoint;
  } catch (error) {
    if (pointInputValueVar() === veskPointAmount) showHeldPoints(purchaseId);
    throw error;
  }
});

export function usePurchasePoint(purchase: Purchase, isVirtualBankIssued: boolean) {
  const { id, payAmount, payableVeskPointAmount: payable, usedVeskPointAmount } = purchase;
  const inputPoint = useReactiveVar(pointInputValueVar);
  const { data, error, refetch } = useQuery(USER_GET_PAYABLE_POINT_AMOUNT, { fetchPolicy: "network-only" });
  const balance = data?.userGetPayablePointAmount?.payableAmount ?? 0;
  const isKnown = data !== undefined;

  useEffect(() => {
    if (isVirtualBankIssued) handlePointInputValue(usedVeskPointAmount);
  }, [isVirtualBankIssued, usedVeskPointAmount]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: every new amount is sent; the request reads it itself
  useEffect(() => {
    if (!isVirtualBankIssued) void applyPoints(id);
  }, [id, inputPoint, isVirtualBankIssued]);

  function enter(points: number) {
    if (!isVirtualBankIssued && !purchaseInfoVar().btnLoading) handlePointInputValue(points);
  }

  return {
    /** Undefined until the server has told it. */
    myPoint: isKnown ? balance : undefined,
    hasFailed: !isKnown && error !== undefined,
    reload: () => refetch().catch(() => undefined),
    inputPoint,
    disabledUsingAllPoint: isVirtualBankIssued || !isKnown || inputPoint >= Math.min(balance, payable),
    onClear: () => enter(0),
    onChangeText(text: string) {
      const typed = typedPoints(text, { balance, payable, payAmount });
      if (typed?.notice) handleOpenToastMessage(typed.notice);
      if (typed) enter(typed.points);
    },
    onUsingAllPoint() {
      hideKeyboard();
      enter(Math.min(balance, payable));
    },
  };
}
