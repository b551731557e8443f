import { useNavigation } from "@react-navigation/native";
import { EnumAmplitudeReferral } from "@/analytics/values";
import { EnumScreenNames } from "@/config/screenNames";
import { useAndroidBackHandler } from "@/navigation/back/useAndroidBackHandler";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { purchaseInfoVar } from "@/state/buying/checkout";
import { ask } from "@/ui/overlay/popup/ask";
import { useStableCallback } from "@/ui/timing/useStableCallback";

/** Asks before the checkout is closed, also for the back key. Closing it does not change the purchase on the server. */
export function useGoBackScreenPurchase() {
  const navigation = useNavigation();
  const navigate = useTypeCastedNavigate();

  function leaveCheckout(id = "") {
    if (navigation.canGoBack()) return navigation.goBack();
    navigate(EnumScreenNames.ScreenProductDetail, { id, screen: EnumAmplitudeReferral.PurchaseInfoPage });
  }

  async function askAndLeave() {
    const { btnLoading, isVirtualBankIssued, purchase } = purchaseInfoVar();
    // The popup offers to cancel the purchase, which is impossible while a payment is running.
    if (btnLoading) return;
    if (isVirtualBankIssued) return leaveCheckout(purchase.item?.id);
    const isSure = await ask({
      title: "구매를 취소하시겠어요?",
      text: "취소 시 작성중이던 내용이 삭제됩니다.\n정말 취소하시겠습니까?",
      yes: "네",
      no: "아니오",
    });
    if (isSure) leaveCheckout(purchase.item?.id);
  }

  useAndroidBackHandler(
    useStableCallback(() => {
      void askAndLeave();
      return true;
    }),
  );

  return askAndLeave;
}
