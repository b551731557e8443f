import {
  checkoutPurchase,
  isPaid,
  issuedAccountOf,
  refreshPurchase,
} from "@/features/payment/purchase/checkoutPurchase";
import { runInQueue } from "@/features/payment/purchase/queue";
import { cancelAcceptance, type PurchaseTerms } from "@/features/payment/purchase/requests";
import { type ShowCompletion, usePaymentNavigation } from "@/features/payment/usePaymentNavigation";
import { handleCheckVirtualBankIssued, type Purchase, purchaseInfoVar } from "@/state/buying/checkout";
import { giveUpPayment } from "@/state/buying/openPayments";
import { useWatchScreen } from "@/ui/overlay/layer/useWatchScreen";
import { closePopup, EnumPopupCategory, openPopup } from "@/ui/overlay/popup/centerPopup";
import { showFailureToast } from "@/ui/overlay/popup/showFailure";
import { pause } from "@/ui/timing/pause";
import { sendOnce } from "@/ui/timing/sendOnce";

const RETRY_MS = 5000;

/** Call this when the account is no longer valid. */
export function removeIssuedAccount(purchaseId: string) {
  handleCheckVirtualBankIssued(false);
  giveUpPayment(purchaseId);
}

/** Retries until the server responds, because the checkout must not show a cancelled account for the deposit. */
async function pollAccountStatus(terms: PurchaseTerms) {
  const isAccountShown = () => checkoutPurchase()?.id === terms.id && purchaseInfoVar().isVirtualBankIssued;
  while (isAccountShown()) {
    await pause(RETRY_MS);
    const current = isAccountShown() && (await runInQueue(() => refreshPurchase(terms)).catch(() => undefined));
    if (!current) continue;
    if (!issuedAccountOf(current) && !isPaid(current)) removeIssuedAccount(terms.id);
    return;
  }
}

/**
 * Cancels the issued account, so that the purchase can be paid with any method. Resolves to the updated purchase, which
 * is paid if the deposit arrived before the cancellation. Rejects if the account may still be active.
 */
export function cancelVirtualAccount(terms: PurchaseTerms): Promise<Purchase> {
  return runInQueue(async () => {
    let cancelError: unknown;
    await cancelAcceptance(terms.id).catch((error) => {
      cancelError = error;
    });
    const current = await refreshPurchase(terms).catch(() => undefined);
    if (!current) {
      void pollAccountStatus(terms);
      if (cancelError) throw cancelError;
      removeIssuedAccount(terms.id);
      throw new Error("The purchase could not be reloaded");
    }
    if (issuedAccountOf(current)) throw cancelError ?? new Error("The account is still active");
    if (!isPaid(current)) removeIssuedAccount(terms.id);
    return current;
  });
}

async function cancelAccountAndChange(purchase: Purchase, showCompletion: ShowCompletion, change: () => void) {
  try {
    const current = await cancelVirtualAccount(purchase);
    closePopup();
    if (isPaid(current)) showCompletion(current);
    else change();
  } catch (error) {
    // While the account is active, the popup stays open for another attempt.
    if (!purchaseInfoVar().isVirtualBankIssued) closePopup();
    showFailureToast(error);
  }
}

/**
 * Returns a guard for changes of the purchase. An issued virtual account is valid only for the unchanged purchase, so
 * the guard asks the buyer first, cancels the account, and then runs the change.
 */
export function useCheckIsVirtualBankIssued() {
  const { showCompletion } = usePaymentNavigation();
  const watchScreen = useWatchScreen();

  return function guard(change?: () => void) {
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
      action: sendOnce(() => {
        const isStillInFront = watchScreen();
        return cancelAccountAndChange(purchase, showCompletion, () => isStillInFront() && change?.());
      }),
    });
  };
}
