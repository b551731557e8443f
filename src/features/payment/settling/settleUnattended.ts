import type { EventProperties } from "@/analytics/logEvent";
import { EnumScreenNames } from "@/config/screenNames";
import { reportPurchase } from "@/features/payment/complete/purchaseReports";
import { fullNameOf } from "@/features/payment/item/itemTexts";
import { NOT_CONFIRMED } from "@/features/payment/notices";
import { isPaid, updateCheckout } from "@/features/payment/purchase/checkoutPurchase";
import { settlePayment } from "@/features/payment/settling/settlePayment";
import type { TypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import type { Purchase } from "@/state/buying/checkout";
import { followedPaymentsVar, openPaymentOf, unattendedPayments } from "@/state/buying/openPayments";
import { closePopup, EnumPopupCategory, openPopup } from "@/ui/popup/centrePopup";
import { explainRefusal } from "@/ui/popup/explainRefusal";
import { sendOnce } from "@/ui/timing/sendOnce";

function tellPaid({ id, item, payAmount }: Purchase, navigate: TypeCastedNavigate) {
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

function tellNotPaid({ item }: Purchase) {
  explainRefusal("결제가 완료되지 않았습니다.", `${fullNameOf(item)}\n${NOT_CONFIRMED}`);
}

/** Tells the buyer what the shop has decided, except that it has taken back what they had given up themselves. */
export const settleUnattended = sendOnce(
  async (navigate: TypeCastedNavigate, logEvent: (event: EventProperties) => void) => {
    for (const payment of unattendedPayments()) {
      const purchase = await settlePayment(payment.purchaseId).catch(() => undefined);
      // A screen that has begun to follow the payment shows the result itself.
      if (!purchase || openPaymentOf(purchase.id) || followedPaymentsVar().includes(purchase.id)) continue;
      if (isPaid(purchase)) {
        updateCheckout(purchase);
        reportPurchase(purchase, logEvent);
        tellPaid(purchase, navigate);
      } else if (payment.stage !== "givenUp") tellNotPaid(purchase);
    }
  },
);
