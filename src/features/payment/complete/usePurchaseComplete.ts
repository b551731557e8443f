import { useSetAtom } from "jotai";
import { useEffect, useState } from "react";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumScreenNames } from "@/config/screenNames";
import { reportPurchase } from "@/features/payment/complete/purchaseReports";
import { usePolledPurchase } from "@/features/payment/complete/usePolledPurchase";
import { NOT_CONFIRMED } from "@/features/payment/notices";
import { checkoutPurchase, isPaid, refreshPurchase } from "@/features/payment/purchase/checkoutPurchase";
import { failureReason } from "@/features/payment/purchase/failureReason";
import { runInQueue } from "@/features/payment/purchase/queue";
import { usePaymentNavigation } from "@/features/payment/usePaymentNavigation";
import { EnumBackHandlerActionType as BackMode } from "@/navigation/back/backMode";
import { useBackHandlerType } from "@/navigation/back/useBackHandlerType";
import { useBlockAndroidBackButton } from "@/navigation/back/useBlockAndroidBackButton";
import { useUnfinishedWork } from "@/navigation/unfinished/useUnfinishedWork";
import { goToHome } from "@/routes/linkNavigator";
import { useRouteParam } from "@/routes/useRouteParam";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { handleSetPurchaseData, type Purchase } from "@/state/buying/checkout";
import { ToHomeAtom } from "@/state/buying/toHome";
import { needUpdateMyPageCountVar } from "@/state/messages/notifications";
import { closePopup, EnumPopupCategory, openPopup } from "@/ui/overlay/popup/centerPopup";
import { useStableCallback } from "@/ui/timing/useStableCallback";

function useFailurePopup(reason: string | undefined, payAgain: () => void) {
  useEffect(() => {
    if (!reason) return;
    openPopup({
      open: true,
      category: EnumPopupCategory.Popup,
      title: "결제 실패",
      subTitle: reason,
      okText: "확인",
      action: payAgain,
    });
    return closePopup;
  }, [reason, payAgain]);
}

/**
 * Returns why this payment was refused. Ignores payments that the checkout already had, because they are older
 * attempts.
 */
function useRefusalReason(purchase?: Purchase) {
  const [previousIds] = useState(() => checkoutPurchase()?.payments.map(({ id }) => id) ?? []);
  return purchase?.payments
    .filter(({ id }) => !previousIds.includes(id))
    .map(failureReason)
    .find(Boolean);
}

export function usePurchaseComplete() {
  const { product, payAmount, purchaseId } = useRouteParam("ScreenPurchaseComplete");
  const { purchase, isRefused, isUnreachable } = usePolledPurchase(purchaseId);
  const paid = purchase && isPaid(purchase) ? purchase : undefined;
  const navigate = useTypeCastedNavigate();
  const logEvent = useLogEvent();
  const setToHome = useSetAtom(ToHomeAtom);
  const { returnToCheckout } = usePaymentNavigation();
  const payAgain = useStableCallback(() => {
    // The checkout needs a purchase that can be paid again.
    if (purchase) void runInQueue(() => refreshPurchase(purchase)).catch(() => undefined);
    returnToCheckout();
  });

  const stopWaiting = useUnfinishedWork({ isOpen: !paid });
  useBlockAndroidBackButton();
  useBackHandlerType(BackMode.PURCHASE_COMPLETE, BackMode.PURCHASE_COMPLETE);
  const reason = useRefusalReason(purchase) ?? (isRefused ? NOT_CONFIRMED : undefined);
  useFailurePopup(paid ? undefined : reason, payAgain);
  useEffect(() => void needUpdateMyPageCountVar(true), []);
  useEffect(() => {
    const checkout = checkoutPurchase();
    if (paid && checkout?.id === purchaseId) handleSetPurchaseData({ ...checkout, status: "PAID" });
  }, [paid, purchaseId]);

  useEffect(() => {
    if (paid) reportPurchase(paid, logEvent);
  }, [paid, logEvent]);

  function openOrder() {
    logEvent({ event_id: EnumBrazeEventIds.TapPurchaseInfo });
    navigate(EnumScreenNames.ScreenBuyInfo, { purchaseId });
    setToHome(true);
  }

  return {
    paid,
    isUnreachable,
    payAgain,
    openOrder,
    /** The server has neither a finished nor a running payment for this purchase. */
    isUnpaid: purchase?.status === "NEGOTIATING" || purchase?.status === "CLOSED",
    item: product,
    amount: payAmount ?? product.price,
    goHome() {
      stopWaiting();
      goToHome({ navigate });
    },
  };
}
