import { useAtomValue } from "jotai";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumScreenNames } from "@/config/screenNames";
import { isAgencyMethod, payDataOf } from "@/features/checkout/pay/payData";
import { type NextStep, type PayOrder, payOptions } from "@/features/checkout/pay/payOptions";
import { payPurchase } from "@/features/checkout/pay/payPurchase";
import { runWithCheckoutLock } from "@/features/payment/purchase/checkoutLock";
import { isPaid, issuedAccountOf, updateCheckout } from "@/features/payment/purchase/checkoutPurchase";
import { usePaymentNavigation } from "@/features/payment/usePaymentNavigation";
import { addCustomAction } from "@/platform/monitoring";
import { removePrivateData } from "@/platform/monitoring/removePrivateData";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { kbCardInstallmentVar } from "@/state/buying/brandPay";
import { type Purchase, purchaseInfoVar } from "@/state/buying/checkout";
import { isPaymentReported, leavePayment } from "@/state/buying/openPayments";
import { useRunInPage } from "@/state/pageVar";
import { serverlessCardPromotionAtom } from "@/state/remoteSwitches/cardPromotion";
import { serverlessServiceControllerAtom } from "@/state/remoteSwitches/serviceController";
import { showMessagePopup } from "@/ui/overlay/popup/showMessagePopup";
import { handleOpenToastMessage } from "@/ui/overlay/toast/toast";

/** Returns the function that pays. It locks the checkout until the buyer can try again there. */
export function usePayPurchase() {
  const navigate = useTypeCastedNavigate();
  const { showCompletion, leavePage, isCheckoutInFront } = usePaymentNavigation();
  const logEvent = useLogEvent();
  const runInPage = useRunInPage();
  const { generalPayment } = useAtomValue(serverlessServiceControllerAtom);
  const cardSettings = useAtomValue(serverlessCardPromotionAtom);

  function reportMissingPayment(purchase: Purchase) {
    const vuduzodDatadogActiononProperty = { purchase_response: removePrivateData(purchase) };
    leavePayment(purchase.id);
    addCustomAction("purchaseError", { vuduzodDatadogActiononProperty }).catch(() => undefined);
    showMessagePopup(
      "구매 실패",
      "일시적인 서버 오류로 구매에 실패하였습니다. 다시 결제를 시도해주시면 정상 진행이 가능합니다.",
      leavePage,
    );
  }

  function openAgency(purchase: Purchase, { paymentMethod }: PayOrder) {
    const paymentTxId = purchase.pendingPaymentTx?.[0]?.id;
    const recipient = runInPage(purchaseInfoVar).selectedAddress;
    if (!paymentTxId || !recipient || !isAgencyMethod(paymentMethod)) return reportMissingPayment(purchase);
    const { item, payAmount } = purchase;
    const settings = { pgType: generalPayment?.pgType, cardSettings, kbMonths: runInPage(kbCardInstallmentVar) };
    const payData = payDataOf({ paymentMethod, paymentTxId, payAmount, item, recipient, ...settings });
    navigate(EnumScreenNames.ScreenPurchaseIamport, { payData, purchase });
  }

  const openStep: Record<NextStep, (purchase: Purchase, order: PayOrder) => void> = {
    charged: showCompletion,
    deposit: updateCheckout,
    transferPage: (purchase) => navigate(EnumScreenNames.ScreenTossQuickTransfer, { purchase }),
    agencyPage: openAgency,
  };

  /** Checks the purchase first, because an earlier attempt may have paid it or issued a virtual account. */
  function nextStepOf(purchase: Purchase, { payType }: PayOrder): NextStep {
    if (isPaid(purchase) || isPaymentReported(purchase)) return "charged";
    if (issuedAccountOf(purchase)) return "deposit";
    const { next } = payOptions[payType];
    return purchase.payAmount === 0 && next !== "deposit" ? "charged" : next;
  }

  function continuePayment(accepted: Purchase, order: PayOrder) {
    const next = nextStepOf(accepted, order);
    if (next === "deposit" || isCheckoutInFront(accepted)) return openStep[next](accepted, order);
    // The buyer has opened another page through a link. The result of a charge is reported there.
    leavePayment(accepted.id);
  }

  return async (order: PayOrder) => {
    const { btnLoading, purchase } = runInPage(purchaseInfoVar);
    if (btnLoading) return;
    if (purchase.payAmount === 0)
      handleOpenToastMessage("포인트로만 전액 결제 시 베스크페이 일반결제를 선택하셔야 합니다.");
    await runWithCheckoutLock(async () => {
      const accepted = await runInPage(() => payPurchase(order, logEvent, isCheckoutInFront));
      if (accepted) continuePayment(accepted, order);
    });
  };
}
