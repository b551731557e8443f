import { useAtomValue } from "jotai";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumScreenNames } from "@/config/screenNames";
import { isAgencyMethod, payDataOf } from "@/features/checkout/pay/payData";
import { payPurchase } from "@/features/checkout/pay/payPurchase";
import { type NextStep, type PayOrder, ways } from "@/features/checkout/pay/ways";
import { whileLocked } from "@/features/payment/purchase/checkoutLock";
import {
  checkoutPurchase,
  isPaid,
  issuedAccountOf,
  updateCheckout,
} from "@/features/payment/purchase/checkoutPurchase";
import { usePaymentNavigation } from "@/features/payment/usePaymentNavigation";
import { addCustomAction } from "@/platform/monitoring";
import { withoutCredentials } from "@/platform/monitoring/withoutCredentials";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { kbCardInstallmentVar } from "@/state/buying/brandPay";
import { handleCheckVirtualBankIssued, type Purchase, purchaseInfoVar } from "@/state/buying/checkout";
import { isReported, leaveToTakeBack } from "@/state/buying/openPayments";
import { serverlessCardPromotionAtom } from "@/state/remoteSwitches/cardPromotion";
import { serverlessServiceControllerAtom } from "@/state/remoteSwitches/serviceController";
import { explainRefusal } from "@/ui/popup/explainRefusal";
import { handleOpenToastMessage } from "@/ui/popup/toast";

/** Pays. The checkout stays locked until the attempt has failed, or the buyer is back from the screen that took it over. */
export function usePayPurchase() {
  const navigate = useTypeCastedNavigate();
  const { complete, leave } = usePaymentNavigation();
  const logEvent = useLogEvent();
  const { generalPayment } = useAtomValue(serverlessServiceControllerAtom);
  const cardSettings = useAtomValue(serverlessCardPromotionAtom);

  function reportMissingPayment(purchase: Purchase) {
    const vuduzodDatadogActiononProperty = { purchase_response: withoutCredentials(purchase) };
    leaveToTakeBack(purchase.id);
    addCustomAction("purchaseError", { vuduzodDatadogActiononProperty }).catch(() => undefined);
    explainRefusal(
      "구매 실패",
      "일시적인 서버 오류로 구매에 실패하였습니다. 다시 결제를 시도해주시면 정상 진행이 가능합니다.",
      leave,
    );
  }

  function openAgency(purchase: Purchase, { paymentMethod }: PayOrder) {
    const paymentTxId = purchase.pendingPaymentTx?.[0]?.id;
    const recipient = purchaseInfoVar().selectedAddress;
    if (!paymentTxId || !recipient || !isAgencyMethod(paymentMethod)) return reportMissingPayment(purchase);
    const { item, payAmount } = purchase;
    const settings = { pgType: generalPayment?.pgType, cardSettings, kbMonths: kbCardInstallmentVar() };
    const payData = payDataOf({ paymentMethod, paymentTxId, payAmount, item, recipient, ...settings });
    navigate(EnumScreenNames.ScreenPurchaseIamport, { payData, purchase });
  }

  const steps: Record<NextStep, (purchase: Purchase, order: PayOrder) => void> = {
    charged: complete,
    deposit(purchase) {
      updateCheckout(purchase);
      handleCheckVirtualBankIssued(true);
    },
    transferPage: (purchase) => navigate(EnumScreenNames.ScreenTossQuickTransfer, { purchase }),
    agencyPage: openAgency,
  };

  /** The purchase may turn out to be paid, or to have an account, whatever way was chosen now. */
  function nextStepOf(purchase: Purchase, { payType }: PayOrder): NextStep {
    if (isPaid(purchase) || isReported(purchase)) return "charged";
    if (issuedAccountOf(purchase)) return "deposit";
    const { next } = ways[payType];
    return purchase.payAmount === 0 && next !== "deposit" ? "charged" : next;
  }

  function goOn(accepted: Purchase, order: PayOrder) {
    const next = nextStepOf(accepted, order);
    const isShown = checkoutPurchase()?.id === accepted.id;
    if (next === "charged" || isShown) return steps[next](accepted, order);
    // The buyer has followed a link to the checkout of another item.
    if (next !== "deposit") leaveToTakeBack(accepted.id);
  }

  return async (order: PayOrder) => {
    const { btnLoading, purchase } = purchaseInfoVar();
    if (btnLoading) return;
    if (purchase.payAmount === 0)
      handleOpenToastMessage("포인트로만 전액 결제 시 베스크페이 일반결제를 선택하셔야 합니다.");
    await whileLocked(async () => {
      const accepted = await payPurchase(order, logEvent);
      if (accepted) goOn(accepted, order);
    });
  };
}
