import { useNavigation } from "@react-navigation/native";
import { sendError, trackErrorBase } from "@/api/graphql/errorReports";
import { EnumResolverName } from "@/api/graphql/resolverNames";
import { isWordedForUser } from "@/api/serverError";
import { checkPayResult, noticeOf } from "@/features/payment/agency/agencyResult";
import { type Notice, paymentFailed } from "@/features/payment/notices";
import { useProviderPage } from "@/features/payment/settling/useProviderPage";
import { answerBackKey } from "@/navigation/back/answerBackKey";
import { EnumBackHandlerActionType as BackMode, setBackMode } from "@/navigation/back/backMode";
import { useBackHandlerType } from "@/navigation/back/useBackHandlerType";
import type { PaymentResult } from "@/platform/payment/types";
import { useRouteParam } from "@/routes/useRouteParam";
import { handleModalVarDismissPop } from "@/ui/popup/confirmPopup";
import { explainRefusal } from "@/ui/popup/explainRefusal";
import { useStableCallback } from "@/ui/timing/useStableCallback";

export function useScreenPurchaseIamport() {
  const { payData, purchase } = useRouteParam("ScreenPurchaseIamport");
  const navigation = useNavigation();
  const { hasEnded, endWith, report, giveUp } = useProviderPage(purchase, { askToLeave: answerBackKey });

  async function end({ imp_success, imp_uid = "", merchant_uid = payData.merchant_uid, error_msg }: PaymentResult) {
    // The back key's question may still be open, and a press before the next drawing would ask it again.
    handleModalVarDismissPop();
    if (navigation.isFocused()) setBackMode(BackMode.PURCHASE_COMPLETE);
    const flag = String(imp_success);
    const result = flag === "true" ? "paid" : await checkPayResult(imp_uid);
    // Where the check was not answered either, the shop decides when it is told of the payment.
    if (result !== "refused") return report({ impUid: imp_uid, paymentTxId: merchant_uid, amount: payData.amount });

    sendError(EnumResolverName.buyerPaidPurchase, undefined);
    const unreadable: Notice = error_msg && isWordedForUser(error_msg) ? ["에러", error_msg] : paymentFailed;
    const notice = flag === "false" ? noticeOf(error_msg) : unreadable;
    if (flag !== "false") trackErrorBase({ error: new Error(`The payment service's result is unreadable: ${flag}`) });
    return giveUp(notice && (() => explainRefusal(...notice)));
  }

  const cancel = useStableCallback(() =>
    endWith(() => {
      handleModalVarDismissPop();
      return giveUp();
    }),
  );
  const backMode = hasEnded ? BackMode.PURCHASE_COMPLETE : BackMode.PURCHASE_IAMPORT_INBOUND;
  useBackHandlerType(backMode, BackMode.PURCHASE_IAMPORT_OUTBOUND_CONFIRMED, cancel);

  return { payData, hasEnded, callback: (result: PaymentResult) => endWith(() => end(result)) };
}
