import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumScreenNames } from "@/config/screenNames";
import { canPay } from "@/features/checkout/pay/canPay";
import { isPaidAtCheckout, payOptions } from "@/features/checkout/pay/payOptions";
import { usePayPurchase } from "@/features/checkout/pay/usePayPurchase";
import { isRegistered, loadBrandPayMethods, methodsRequestVar } from "@/features/payment/brandPay/methods";
import { useAddMethod } from "@/features/payment/brandPay/useAddMethod";
import { hideKeyboard } from "@/platform/keyboard";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { areMethodsLoaded, veskPayPaymentMethodsVar } from "@/state/buying/brandPay";
import { type Checkout, handleVisibleVirtualBankIssuedModal } from "@/state/buying/checkout";
import { usePageVar, useRunInPage } from "@/state/pageVar";
import { EnumBottomModalCategory, handleOpenBottomModal } from "@/ui/overlay/bottomModal/bottomModal";
import { useWatchScreen } from "@/ui/overlay/layer/useWatchScreen";
import { ask } from "@/ui/overlay/popup/ask";
import { showRequestFailedToast } from "@/ui/overlay/toast/toast";

function labelOf({ isVirtualBankIssued, selectedPaymentMethod }: Checkout) {
  if (isVirtualBankIssued) return "가상계좌 보기";
  return selectedPaymentMethod?.radioValue === "VirtualBank" ? "가상계좌 발급" : "안전 결제하기";
}

export function usePayButton(checkout: Checkout) {
  const { selectedVeskPayMethods, promotionCardList } = usePageVar(veskPayPaymentMethodsVar);
  const pay = usePayPurchase();
  const addMethod = useAddMethod();
  const navigate = useTypeCastedNavigate();
  const watchScreen = useWatchScreen();
  const runInPage = useRunInPage();
  const logEvent = useLogEvent();

  async function openSplitPayment() {
    const isStillInFront = watchScreen();
    if (!areMethodsLoaded(veskPayPaymentMethodsVar())) await loadBrandPayMethods(checkout.purchase.payAmount ?? 0);
    if (!isStillInFront()) return;
    if (runInPage(veskPayPaymentMethodsVar).veskPayMethods.filter(isRegistered).length >= 2)
      return navigate(EnumScreenNames.ScreenPurchaseSplitCheck);
    if (runInPage(methodsRequestVar).hasFailed) return showRequestFailedToast();
    logEvent({ event_id: EnumBrazeEventIds.ViewAddCardPopup });
    const wantsToAdd = await ask({
      title: "카드/계좌를 추가해주세요",
      text: "분할결제를 위해 \n최소 2개의 베스크페이\n카드/계좌가 필요합니다.",
      yes: "추가",
    });
    if (!wantsToAdd) return;
    logEvent({ event_id: EnumBrazeEventIds.TapAddCardPopupOk });
    addMethod();
  }

  function onPress() {
    hideKeyboard();
    if (checkout.isVirtualBankIssued) return handleVisibleVirtualBankIssuedModal(true);
    if (checkout.btnLoading || !checkout.selectedPaymentMethod) return;

    const { radioValue: payType, paymentMethod } = checkout.selectedPaymentMethod;
    if (!isPaidAtCheckout(payType)) return openSplitPayment();
    const [card] = selectedVeskPayMethods;
    const order = { payType, paymentMethod, card, promotionCardList, virtualBank: checkout.selectedVirtualBankMethod };
    if ("needsConfirmation" in payOptions[payType])
      handleOpenBottomModal(EnumBottomModalCategory.PurchaseBrandPay, () => pay(order));
    else void pay(order);
  }

  return { label: labelOf(checkout), isEnabled: canPay(checkout, selectedVeskPayMethods), onPress };
}
