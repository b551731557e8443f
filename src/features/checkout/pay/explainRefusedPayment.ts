import { hasErrorRecord, isMessageForUser, readServerError } from "@/api/serverError";
import type { PayOrder } from "@/features/checkout/pay/payOptions";
import { ACCOUNT_STEP } from "@/features/checkout/virtualAccount/refundAccount";
import { checkoutPurchase } from "@/features/payment/purchase/checkoutPurchase";
import { showPaymentFailed } from "@/features/payment/purchase/preparePayment";
import { handleSetSelectedPaymentMethod, handleVisibleVirtualBankModalWithStepMoving } from "@/state/buying/checkout";
import { closePopup, EnumPopupCategory, openPopup } from "@/ui/overlay/popup/centerPopup";
import { openSignInIfNeeded } from "@/ui/overlay/popup/showFailure";
import { handleOpenToastMessage } from "@/ui/overlay/toast/toast";

function correctRefundAccount(purchaseId: string) {
  closePopup();
  // The buyer may have opened the checkout of another item through a link.
  if (checkoutPurchase()?.id !== purchaseId) return;
  handleVisibleVirtualBankModalWithStepMoving(true, ACCOUNT_STEP);
  handleSetSelectedPaymentMethod("VirtualBank", "TOSSPAYMENTS_VIRTUAL_BANK");
}

export function explainRefusedPayment(error: unknown, { payType }: PayOrder, purchaseId: string) {
  if (openSignInIfNeeded(error)) return;
  const { title, message } = readServerError(error);
  const isRecord = hasErrorRecord(error);
  const popup = { open: true, category: EnumPopupCategory.Popup, okText: "확인" };
  const correct = () => correctRefundAccount(purchaseId);

  if (isRecord && payType === "VirtualBank") {
    openPopup({
      ...popup,
      title: "환불 계좌를 조회 할 수 없습니다.",
      subTitle: "은행 및 계좌번호를 정확히 입력 후 다시 시도해주세요.",
      action: correct,
      forceCloseAction: correct,
    });
  } else if (isRecord && isMessageForUser(error)) {
    openPopup({ ...popup, title, subTitle: message, action: closePopup });
  } else if (message.includes("직거래")) {
    handleOpenToastMessage("선택할 수 없는 거래방법입니다.");
  } else {
    showPaymentFailed(error);
  }
}
