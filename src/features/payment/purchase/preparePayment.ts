import { awaitsProvider, checkoutPurchase, isPaid, renewPurchase } from "@/features/payment/purchase/checkoutPurchase";
import { storeAddress, withdrawAcceptance } from "@/features/payment/purchase/requests";
import { inTurn } from "@/features/payment/purchase/turns";
import { settleSoon } from "@/features/payment/settling/settlePayment";
import { handlePointInputValue, type Purchase, purchaseInfoVar } from "@/state/buying/checkout";
import { forgetOpenPayment, isReported } from "@/state/buying/openPayments";
import { explainFailure } from "@/ui/popup/explainFailure";
import { explainRefusal } from "@/ui/popup/explainRefusal";

export function tellPaymentFailed(error: unknown) {
  explainFailure(error, "결제에 실패했습니다.");
}

export function tellAmountChanged() {
  explainRefusal("결제 금액이 변경되었습니다.", "금액을 확인한 뒤 다시 결제해 주세요.");
}

async function prepare(agreedAmount: number): Promise<Purchase | undefined> {
  const shown = checkoutPurchase();
  const { selectedAddress } = purchaseInfoVar();
  if (!shown || !selectedAddress) return undefined;

  let purchase = await renewPurchase(shown);
  if (isPaid(purchase) || isReported(purchase)) return purchase;
  // An earlier attempt could not be taken back when it failed.
  if (awaitsProvider(purchase)) {
    await withdrawAcceptance(purchase.id);
    purchase = await renewPurchase(shown);
  }
  // A change that was still under way at the press may have lowered the amount, but not raised it.
  if (purchase.payAmount !== shown.payAmount || purchase.payAmount > agreedAmount) {
    handlePointInputValue(purchase.usedVeskPointAmount);
    tellAmountChanged();
    return undefined;
  }
  // The answer to the buyer's last change may have been lost.
  if (purchase.transactionType !== shown.transactionType) {
    explainRefusal("거래방법이 변경되었습니다.", "거래방법을 확인한 뒤 다시 결제해 주세요.");
    return undefined;
  }
  await storeAddress(purchase.id, selectedAddress);
  // From here on, another payment begins.
  forgetOpenPayment(purchase.id);
  return purchase;
}

/**
 * What comes before every acceptance: the purchase is confirmed at the amount that the checkout shows, and has its
 * address. Gives nothing where that failed, and has said so. One that is paid already, or whose payment the shop has yet
 * to confirm, comes back as it is.
 */
export async function preparePayment(): Promise<Purchase | undefined> {
  const shown = checkoutPurchase();
  const agreedAmount = shown?.payAmount ?? 0;
  if (shown && isReported(shown)) await settleSoon(shown.id);
  try {
    return await inTurn(() => prepare(agreedAmount));
  } catch (error) {
    tellPaymentFailed(error);
    return undefined;
  }
}

/** What every acceptance says, whatever the way to pay. Points are on the purchase already. */
export function commonAcceptance({ id, item, userCouponId }: Purchase) {
  const personalCustomsCode = item.isOnlyInspection ? (purchaseInfoVar().personalCode?.code ?? "") : "";
  return { personalCustomsCode, purchaseId: id, userCouponId, pointAmount: 0 };
}
