import type { EventProperties } from "@/analytics/logEvent";
import { EnumScreenNames } from "@/config/screenNames";
import { reportPurchase } from "@/features/payment/complete/purchaseReports";
import { fullNameOf } from "@/features/payment/item/itemTexts";
import { showNotPaid } from "@/features/payment/notices";
import { finalizePayment } from "@/features/payment/openPayments/finalizePayment";
import { isPaid, removeIssuedAccount, updateCheckout } from "@/features/payment/purchase/checkoutPurchase";
import type { TypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import type { Purchase } from "@/state/buying/checkout";
import {
  getBackgroundPayments,
  getOpenPayment,
  isResultShown,
  removePayment,
  removePaymentsOf,
} from "@/state/buying/openPayments";
import { rememberUser } from "@/state/user/session";
import { getVisibleLayers } from "@/ui/overlay/layer/layers";
import { closePopup, EnumPopupCategory, openPopup } from "@/ui/overlay/popup/centerPopup";
import { sendOnce } from "@/ui/timing/sendOnce";

function showPaid({ id, item, payAmount }: Purchase, navigate: TypeCastedNavigate) {
  openPopup({
    open: true,
    category: EnumPopupCategory.ContentAndCancel,
    btnFullWidth: true,
    title: "결제가 완료되었습니다.",
    subTitle: fullNameOf(item),
    cancelText: "닫기",
    okText: "확인하기",
    action() {
      closePopup();
      navigate(EnumScreenNames.ScreenPurchaseComplete, { product: item, payAmount, purchaseId: id, buyNow: true });
    },
  });
}

/**
 * Finalizes the payments that no screen handles, and shows the results. Payments that the buyer cancelled end silently.
 */
export const finalizeBackgroundPayments = sendOnce(
  async (navigate: TypeCastedNavigate, logEvent: (event: EventProperties) => void) => {
    const isSameUser = rememberUser();
    for (const { purchaseId } of getBackgroundPayments()) {
      const purchase = await finalizePayment(purchaseId).catch(() => undefined);
      if (!isSameUser()) return;
      // The result is reported later if the user must answer a popup first, and not at all if a screen shows it now.
      if (!purchase || isResultShown(purchaseId) || getVisibleLayers().length > 0) continue;
      const payment = getOpenPayment(purchaseId);
      if (payment && isPaid(purchase)) {
        removePaymentsOf(purchaseId);
        updateCheckout(purchase);
        reportPurchase(purchase, logEvent);
        showPaid(purchase, navigate);
      } else if (payment?.stage === "failed") {
        removePayment(payment);
        updateCheckout(purchase);
        removeIssuedAccount(purchaseId);
        showNotPaid(purchase, payment.refusal);
      }
    }
  },
);
