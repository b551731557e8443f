import { useNavigation } from "@react-navigation/native";
import { useCallback } from "react";
import graphqlClient from "@/api/graphql/client";
import { SELLER_GET_DUE_PURCHASE_REFUND_AT } from "@/api/graphql/documents/purchase";
import { sendErrorExceptApollo } from "@/api/graphql/errorReports";
import { type LinkFollower, linkFollower } from "@/navigation/links/linkFollower";
import { closePopup, openPopup } from "@/ui/overlay/popup/centerPopup";

/** Opens the seller's page of an order. Shows a notice first while the buyer can still cancel. */
export async function moveToSellInfoPage(purchaseId: string, { navigate, watchScreen }: LinkFollower) {
  const isStillInFront = watchScreen();
  const answer = await graphqlClient
    .query({ query: SELLER_GET_DUE_PURCHASE_REFUND_AT, variables: { purchaseId }, fetchPolicy: "network-only" })
    .catch(sendErrorExceptApollo);
  if (!answer || !isStillInFront()) return;
  const remainingAt = answer.data?.sellerGetDuePurchaseRefundAt?.remainingAt;
  if (!remainingAt) return navigate("ScreenSellInfo", { purchaseId });
  openPopup({
    open: true,
    title: "결제 5분 뒤 거래가 확정됩니다.",
    subTitle: "확정된 후 운송장 번호를 등록해 주세요.",
    action: () => {
      navigate("ScreenSellInfo", { purchaseId, remainingAt });
      closePopup();
    },
  });
}

export function useMoveToSellInfoPage() {
  const navigation = useNavigation();
  return useCallback((purchaseId: string) => moveToSellInfoPage(purchaseId, linkFollower(navigation)), [navigation]);
}
