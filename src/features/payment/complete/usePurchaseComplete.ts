import { StackActions, useNavigation } from "@react-navigation/native";
import { useSetAtom } from "jotai";
import { useEffect, useRef } from "react";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumScreenNames } from "@/config/screenNames";
import { reportPurchase } from "@/features/payment/complete/purchaseReports";
import { usePolledPurchase } from "@/features/payment/complete/usePolledPurchase";
import { checkoutPurchase } from "@/features/payment/purchase/checkoutPurchase";
import { failureReason } from "@/features/payment/purchase/failureReason";
import { EnumBackHandlerActionType as BackMode } from "@/navigation/back/backMode";
import { useBackHandlerType } from "@/navigation/back/useBackHandlerType";
import { useBlockAndroidBackButton } from "@/navigation/back/useBlockAndroidBackButton";
import { useUnfinishedWork } from "@/navigation/unfinished/useUnfinishedWork";
import { goToHome } from "@/routes/linkNavigator";
import { useRouteParam } from "@/routes/useRouteParam";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { handleSetPurchaseData } from "@/state/buying/checkout";
import { ToHomeAtom } from "@/state/buying/toHome";
import { needUpdateMyPageCountVar } from "@/state/messages/notifications";
import { closePopup, EnumPopupCategory, openPopup } from "@/ui/popup/centrePopup";

function useFailurePopup(reason?: string) {
  const navigation = useNavigation();
  useEffect(() => {
    if (!reason) return;
    openPopup({
      open: true,
      category: EnumPopupCategory.Popup,
      title: "결제 실패",
      subTitle: reason,
      okText: "확인",
      action: () => navigation.dispatch(StackActions.pop(2)),
    });
    return closePopup;
  }, [reason, navigation]);
}

export function usePurchaseComplete() {
  const { product, payAmount, purchaseId } = useRouteParam("ScreenPurchaseComplete");
  const purchase = usePolledPurchase(purchaseId);
  const paid = purchase?.status === "PAID" ? purchase : undefined;
  const navigate = useTypeCastedNavigate();
  const logEvent = useLogEvent();
  const setToHome = useSetAtom(ToHomeAtom);

  useUnfinishedWork({ isOpen: !paid });
  useBlockAndroidBackButton();
  useBackHandlerType(BackMode.PURCHASE_COMPLETE, BackMode.PURCHASE_COMPLETE);
  useFailurePopup(paid ? undefined : purchase?.payments.map(failureReason).find(Boolean));
  useEffect(() => void needUpdateMyPageCountVar(true), []);
  useEffect(() => {
    const checkout = checkoutPurchase();
    if (paid && checkout?.id === purchaseId) handleSetPurchaseData({ ...checkout, status: "PAID" });
  }, [paid, purchaseId]);

  const isReported = useRef(false);
  useEffect(() => {
    if (!purchase || isReported.current) return;
    isReported.current = true;
    reportPurchase(purchase, logEvent);
  }, [purchase, logEvent]);

  function openOrder() {
    logEvent({ event_id: EnumBrazeEventIds.TapPurchaseInfo });
    navigate(EnumScreenNames.ScreenBuyInfo, { purchaseId });
    setToHome(true);
  }

  return { paid, item: product, amount: payAmount ?? product.price, goHome: () => goToHome({ navigate }), openOrder };
}
