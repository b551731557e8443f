import { readServerError } from "@/api/serverError";
import { checkoutPurchase, renewPurchase } from "@/features/payment/purchase/checkoutPurchase";
import { withdrawAcceptance } from "@/features/payment/purchase/requests";
import { inTurn } from "@/features/payment/purchase/turns";
import { handleCheckVirtualBankIssued, type Purchase, purchaseInfoVar } from "@/state/buying/checkout";
import { closePopup, EnumPopupCategory, openPopup } from "@/ui/popup/centrePopup";
import { handleOpenToastMessage } from "@/ui/popup/toast";
import { sendOnce } from "@/ui/timing/sendOnce";

/** Cancels the issued account. After it, the checkout can pay again in any way. */
export function dropVirtualAccount(purchase: Purchase) {
  return inTurn(async () => {
    await withdrawAcceptance(purchase.id);
    try {
      await renewPurchase(purchase);
    } finally {
      handleCheckVirtualBankIssued(false);
    }
  });
}

const dropAndChange = sendOnce(async (purchase: Purchase, change?: () => void) => {
  try {
    await dropVirtualAccount(purchase);
    closePopup();
    change?.();
  } catch (error) {
    // While the account stands, so does the question: it can be confirmed again.
    if (!purchaseInfoVar().isVirtualBankIssued) closePopup();
    handleOpenToastMessage(readServerError(error).message || "잠시 후 다시 시도해주세요.");
  }
});

function guard(change?: () => void) {
  const purchase = checkoutPurchase();
  if (!purchase || !purchaseInfoVar().isVirtualBankIssued) return change?.();
  openPopup({
    open: true,
    category: EnumPopupCategory.ContentAndCancel,
    btnFullWidth: true,
    title: "새로운 가상계좌를 발급합니다.",
    subTitle: "수정된 정보로 새로운 가상계좌가 발급되며, 기존계좌는 발급 취소됩니다.",
    cancelText: "취소",
    okText: "확인",
    action: () => void dropAndChange(purchase, change),
  });
}

/** An account is issued for one purchase as it stands: while there is one, a change runs only once the buyer has given it up. */
export function useCheckIsVirtualBankIssued() {
  return guard;
}
