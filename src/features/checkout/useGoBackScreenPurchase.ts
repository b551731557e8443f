import { useNavigation } from "@react-navigation/native";
import { EnumAmplitudeReferral } from "@/analytics/values";
import { EnumScreenNames } from "@/config/screenNames";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { purchaseInfoVar } from "@/state/buying/checkout";
import { closePopup, EnumPopupCategory, openPopup } from "@/ui/popup/centrePopup";
import { useAndroidBackHandler } from "@/ui/popup/useAndroidBackHandler";
import { useStableCallback } from "@/ui/timing/useStableCallback";

/** Leaves the checkout, also by the back key. The purchase stays on the server as it is. */
export function useGoBackScreenPurchase() {
  const navigation = useNavigation();
  const navigate = useTypeCastedNavigate();

  function leave() {
    if (navigation.canGoBack()) return navigation.goBack();
    const id = purchaseInfoVar().purchase.item?.id ?? "";
    navigate(EnumScreenNames.ScreenProductDetail, { id, screen: EnumAmplitudeReferral.PurchaseInfoPage });
  }

  function askAndLeave() {
    const { btnLoading, isVirtualBankIssued } = purchaseInfoVar();
    // A payment under way cannot be called back, so the question would promise too much.
    if (btnLoading) return;
    if (isVirtualBankIssued) return leave();
    openPopup({
      open: true,
      category: EnumPopupCategory.ContentAndCancel,
      btnFullWidth: true,
      title: "구매를 취소하시겠어요?",
      subTitle: "취소 시 작성중이던 내용이 삭제됩니다.\n정말 취소하시겠습니까?",
      cancelText: "아니오",
      okText: "네",
      action() {
        closePopup();
        leave();
      },
    });
  }

  useAndroidBackHandler(
    useStableCallback(() => {
      askAndLeave();
      return true;
    }),
  );

  return askAndLeave;
}
