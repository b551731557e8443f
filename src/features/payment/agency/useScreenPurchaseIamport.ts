import { useNavigation } from "@react-navigation/native";
import { sendError, trackErrorBase } from "@/api/graphql/errorReports";
import { EnumResolverName } from "@/api/graphql/resolverNames";
import { isMessageForUser } from "@/api/serverError";
import { checkPayResult, noticeOf } from "@/features/payment/agency/agencyResult";
import { type Notice, paymentFailed } from "@/features/payment/notices";
import { useProviderPage } from "@/features/payment/openPayments/useProviderPage";
import { EnumBackHandlerActionType as BackMode, setBackMode } from "@/navigation/back/backMode";
import { handleBackKey } from "@/navigation/back/handleBackKey";
import { useBackHandlerType } from "@/navigation/back/useBackHandlerType";
import type { PaymentResult } from "@/platform/payment/types";
import { useRouteParam } from "@/routes/useRouteParam";
import { handleModalVarDismissPop } from "@/ui/overlay/confirmPopup/confirmPopup";
import { showMessagePopup } from "@/ui/overlay/popup/showMessagePopup";
import { useStableCallback } from "@/ui/timing/useStableCallback";

export function useScreenPurchaseIamport() {
  const { payData, purchase } = useRouteParam("ScreenPurchaseIamport");
  const navigation = useNavigation();
  const { hasEnded, endOnce, awaitConfirmation, cancelAndLeave } = useProviderPage(purchase, {
    askToLeave: handleBackKey,
  });

  async function handleResult({
    imp_success,
    imp_uid = "",
    merchant_uid = payData.merchant_uid,
    error_msg,
  }: PaymentResult) {
    // Closes the popup that the back key may have opened, and stops another press from opening it again.
    handleModalVarDismissPop();
    if (navigation.isFocused()) setBackMode(BackMode.PURCHASE_COMPLETE);
    const successFlag = String(imp_success);
    const result = successFlag === "true" ? "paid" : await checkPayResult(imp_uid);
    // With an unknown result, the server decides when it receives the payment data.
    if (result !== "refused")
      return awaitConfirmation({ impUid: imp_uid, paymentTxId: merchant_uid, amount: payData.amount });

    sendError(EnumResolverName.buyerPaidPurchase, undefined);
    const fallbackNotice: Notice = error_msg && isMessageForUser(error_msg) ? ["에러", error_msg] : paymentFailed;
    const notice = successFlag === "false" ? noticeOf(error_msg) : fallbackNotice;
    if (successFlag !== "false") {
      trackErrorBase({ error: new Error(`Unexpected result of the payment agency: ${successFlag}`) });
    }
    return cancelAndLeave(notice && (() => showMessagePopup(...notice)));
  }

  const cancel = useStableCallback(() =>
    endOnce(() => {
      handleModalVarDismissPop();
      return cancelAndLeave();
    }),
  );
  const backMode = hasEnded ? BackMode.PURCHASE_COMPLETE : BackMode.PURCHASE_IAMPORT_INBOUND;
  useBackHandlerType(backMode, BackMode.PURCHASE_IAMPORT_OUTBOUND_CONFIRMED, cancel);

  return { payData, hasEnded, callback: (result: PaymentResult) => endOnce(() => handleResult(result)) };
}
