import { useAtomValue } from "jotai";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumScreenNames } from "@/config/screenNames";
import type { PayOrder } from "@/features/checkout/pay/acceptance";
import { payDataOf } from "@/features/checkout/pay/payData";
import { payPurchase } from "@/features/checkout/pay/payPurchase";
import { whileLocked } from "@/features/payment/purchase/checkoutLock";
import { issuedAccountOf, updateCheckout } from "@/features/payment/purchase/checkoutPurchase";
import { usePaymentNavigation } from "@/features/payment/usePaymentNavigation";
import { addCustomAction } from "@/platform/monitoring";
import { withoutCredentials } from "@/platform/monitoring/withoutCredentials";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { kbCardInstallmentVar } from "@/state/buying/brandPay";
import { handleCheckVirtualBankIssued, type Purchase, purchaseInfoVar } from "@/state/buying/checkout";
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

  function showAccount(purchase: Purchase) {
    updateCheckout(purchase);
    handleCheckVirtualBankIssued(true);
  }

  function reportMissingPayment(purchase: Purchase) {
    const vuduzodDatadogActiononProperty = { purchase_response: withoutCredentials(purchase) };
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
    if (!paymentTxId || !recipient) return reportMissingPayment(purchase);
    const { item, payAmount } = purchase;
    const settings = { pgType: generalPayment?.pgType, cardSettings, kbMonths: kbCardInstallmentVar() };
    const payData = payDataOf({ paymentMethod, paymentTxId, payAmount, item, recipient, ...settings });
    navigate(EnumScreenNames.ScreenPurchaseIamport, { payData, purchase });
  }

  function handOver(purchase: Purchase, order: PayOrder) {
    if (purchase.status === "PAID") return complete(purchase);
    if (order.payType === "VirtualBank" || issuedAccountOf(purchase)) return showAccount(purchase);
    if (order.payType === "BrandPay" || purchase.payAmount === 0) return complete(purchase);
    if (order.payType === "QuickTransfer") return navigate(EnumScreenNames.ScreenTossQuickTransfer, { purchase });
    openAgency(purchase, order);
  }

  return async (order: PayOrder) => {
    const { btnLoading, purchase } = purchaseInfoVar();
    if (btnLoading) return;
    if (purchase.payAmount === 0)
      handleOpenToastMessage("포인트로만 전액 결제 시 베스크페이 일반결제를 선택하셔야 합니다.");
    await whileLocked(async () => {
      const accepted = await payPurchase(order, logEvent);
      if (accepted) handOver(accepted, order);
    });
  };
}
