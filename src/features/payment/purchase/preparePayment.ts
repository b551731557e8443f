import { finalizePaymentWithTimeout } from "@/features/payment/openPayments/finalizePayment";
import {
  checkoutPurchase,
  isAwaitingProvider,
  isPaid,
  refreshPurchase,
} from "@/features/payment/purchase/checkoutPurchase";
import { runInQueue } from "@/features/payment/purchase/queue";
import { cancelAcceptance, storeAddress } from "@/features/payment/purchase/requests";
import { handlePointInputValue, type Purchase, purchaseInfoVar } from "@/state/buying/checkout";
import { isPaymentReported, removeOpenPayment } from "@/state/buying/openPayments";
import { showFailurePopup } from "@/ui/overlay/popup/showFailure";
import { showMessagePopup } from "@/ui/overlay/popup/showMessagePopup";

export function showPaymentFailed(error: unknown) {
  showFailurePopup(error, "결제에 실패했습니다.");
}

export function showAmountChanged() {
  showMessagePopup("결제 금액이 변경되었습니다.", "금액을 확인한 뒤 다시 결제해 주세요.");
}

async function prepare(agreedAmount: number): Promise<Purchase | undefined> {
  const shown = checkoutPurchase();
  const { selectedAddress } = purchaseInfoVar();
  if (!shown || !selectedAddress) return undefined;

  let purchase = await refreshPurchase(shown);
  if (isPaid(purchase) || isPaymentReported(purchase)) return purchase;
  // An earlier attempt failed, and could not be cancelled then.
  if (isAwaitingProvider(purchase)) {
    await cancelAcceptance(purchase.id);
    purchase = await refreshPurchase(shown);
  }
  // A change that was still running when the buyer pressed the button may lower the amount, but not raise it.
  if (purchase.payAmount !== shown.payAmount || purchase.payAmount > agreedAmount) {
    handlePointInputValue(purchase.usedVeskPointAmount);
    showAmountChanged();
    return undefined;
  }
  // The response to the buyer's last change may have been lost.
  if (purchase.transactionType !== shown.transactionType) {
    showMessagePopup("거래방법이 변경되었습니다.", "거래방법을 확인한 뒤 다시 결제해 주세요.");
    return undefined;
  }
  await storeAddress(purchase.id, selectedAddress);
  // A new payment starts now.
  removeOpenPayment(purchase.id);
  return purchase;
}

/**
 * Must run before every acceptance. Checks that the server still has the amount that the checkout shows, and stores the
 * address. Returns undefined after a failure, which it has shown to the buyer. Returns a purchase unchanged if it is
 * paid, or if the server has not confirmed its payment yet.
 */
export async function preparePayment(): Promise<Purchase | undefined> {
  const shown = checkoutPurchase();
  const agreedAmount = shown?.payAmount ?? 0;
  if (shown && isPaymentReported(shown)) await finalizePaymentWithTimeout(shown.id);
  try {
    return await runInQueue(() => prepare(agreedAmount));
  } catch (error) {
    showPaymentFailed(error);
    return undefined;
  }
}

/**
 * Returns the input that all payment methods send. `pointAmount` is 0 because the purchase already includes the points.
 */
export function commonAcceptance({ id, item, userCouponId }: Purchase) {
  const personalCustomsCode = item.isOnlyInspection ? (purchaseInfoVar().personalCode?.code ?? "") : "";
  return { personalCustomsCode, purchaseId: id, userCouponId, pointAmount: 0 };
}
