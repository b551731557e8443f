import { useNavigation } from "@react-navigation/native";
import { sendError, trackErrorBase } from "@/api/graphql/errorReports";
import { EnumResolverName } from "@/api/graphql/resolverNames";
import { checkPayResult, type Notice, noticeOf, paymentFailed } from "@/features/payment/agency/agencyResult";
import { renewPurchase, reopenPurchase } from "@/features/payment/purchase/checkoutPurchase";
import { markPaid } from "@/features/payment/purchase/requests";
import { usePaymentNavigation } from "@/features/payment/usePaymentNavigation";
import { useSingleEnding } from "@/features/payment/useSingleEnding";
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
  const { complete, leave } = usePaymentNavigation();
  const { hasEnded, endWith } = useSingleEnding(() => reopenPurchase(purchase));

  async function giveUp(notice?: Notice) {
    const reopened = await reopenPurchase(purchase);
    if (reopened?.status === "PAID") return complete(reopened);
    if (notice) explainRefusal(...notice);
    leave();
  }

  async function finish({ imp_uid = "", merchant_uid = "", error_msg }: PaymentResult) {
    try {
      await markPaid({ impUid: imp_uid, paymentTxId: merchant_uid, amount: payData.amount });
    } catch {
      return giveUp(noticeOf(error_msg) ?? paymentFailed);
    }
    const { payAmount } = await renewPurchase(purchase).catch(() => purchase);
    complete({ ...purchase, payAmount });
  }

  async function settle(result: PaymentResult) {
    // The back key's question may still be open, and a press before the next drawing would ask it again.
    handleModalVarDismissPop();
    if (navigation.isFocused()) setBackMode(BackMode.PURCHASE_COMPLETE);
    const flag = String(result.imp_success);
    if (flag === "true" || (await checkPayResult(result.imp_uid))) return finish(result);

    sendError(EnumResolverName.buyerPaidPurchase, undefined);
    if (flag === "false") return giveUp(noticeOf(result.error_msg));
    trackErrorBase({ error: new Error(`The payment service's result is unreadable: ${flag}`) });
    return giveUp(["에러", result.error_msg ?? ""]);
  }

  const cancel = useStableCallback(() =>
    endWith(() => {
      handleModalVarDismissPop();
      return giveUp();
    }),
  );
  const backMode = hasEnded ? BackMode.PURCHASE_COMPLETE : BackMode.PURCHASE_IAMPORT_INBOUND;
  useBackHandlerType(backMode, BackMode.PURCHASE_IAMPORT_OUTBOUND_CONFIRMED, cancel);

  return { payData, hasEnded, callback: (result: PaymentResult) => endWith(() => settle(result)) };
}
