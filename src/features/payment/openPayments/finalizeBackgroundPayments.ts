import type { EventProperties } from "@/analytics/logEvent";
import { EnumScreenNames } from "@/config/screenNames";
import { reportPurchase } from "@/features/payment/complete/purchaseReports";
import { fullNameOf } from "@/features/payment/item/itemTexts";
import { NOT_CONFIRMED } from "@/features/payment/notices";
import { finalizePayment } from "@/features/payment/openPayments/finalizePayment";
import { isPaid, updateCheckout } from "@/features/payment/purchase/checkoutPurchase";
import type { TypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import type { Purchase } from "@/state/buying/checkout";
import { getBackgroundPayments, getOpenPayment, screenPaymentsVar } from "@/state/buying/openPayments";
import { closePopup, EnumPopupCategory, openPopup } from "@/ui/overlay/popup/centerPopup";
import { showMessagePopup } from "@/ui/overlay/popup/showMessagePopup";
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

function showNotPaid({ item }: Purchase) {
  showMessagePopup("결제가 완료되지 않았습니다.", `${fullNameOf(item)}\n${NOT_CONFIRMED}`);
}

/**
 * Finalizes the payments that no screen handles, and shows the results. Payments that the buyer cancelled end silently.
 */
export const finalizeBackgroundPayments = sendOnce(
  async (navigate: TypeCastedNavigate, logEvent: (event: EventProperties) => void) => {
    for (const payment of getBackgroundPayments()) {
      const purchase = await finalizePayment(payment.purchaseId).catch(() => undefined);
      // If a screen handles the payment now, that screen shows the result.
      if (!purchase || getOpenPayment(purchase.id) || screenPaymentsVar().includes(purchase.id)) continue;
      if (isPaid(purchase)) {
        updateCheckout(purchase);
        reportPurchase(purchase, logEvent);
        showPaid(purchase, navigate);
      } else if (payment.stage !== "givenUp") showNotPaid(purchase);
    }
  },
);
