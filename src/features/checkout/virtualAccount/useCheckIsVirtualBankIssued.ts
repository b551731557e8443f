import { checkoutPurchase, isPaid, issuedAccountOf, renewPurchase } from "@/features/payment/purchase/checkoutPurchase";
import { type PurchaseTerms, withdrawAcceptance } from "@/features/payment/purchase/requests";
import { inTurn } from "@/features/payment/purchase/turns";
import { type Complete, usePaymentNavigation } from "@/features/payment/usePaymentNavigation";
import { useWatchScreen } from "@/routes/watchScreen";
import { handleCheckVirtualBankIssued, type Purchase, purchaseInfoVar } from "@/state/buying/checkout";
import { closePopup, EnumPopupCategory, openPopup } from "@/ui/popup/centrePopup";
import { toastFailure } from "@/ui/popup/explainFailure";
import { pause } from "@/ui/timing/pause";
import { sendOnce } from "@/ui/timing/sendOnce";

const RETRY_MS = 5000;

/** Asks until the shop answers: the checkout must not ask for a deposit into an account that is gone. */
async function findOutAboutAccount(terms: PurchaseTerms) {
  const isOpen = () => checkoutPurchase()?.id === terms.id && purchaseInfoVar().isVirtualBankIssued;
  while (isOpen()) {
    await pause(RETRY_MS);
    const current = isOpen() && (await inTurn(() => renewPurchase(terms)).catch(() => undefined));
    if (!current) continue;
    if (!issuedAccountOf(current) && !isPaid(current)) handleCheckVirtualBankIssued(false);
    return;
  }
}

/**
 * Cancels the issued account, after which the purchase can be paid again in any way. Gives the purchase as it stands
 * then: paid, if the deposit has arrived in the meantime. Throws while the account may still stand.
 */
export function dropVirtualAccount(terms: PurchaseTerms): Promise<Purchase> {
  return inTurn(async () => {
    const failure = await withdrawAcceptance(terms.id).then(
      () => undefined,
      (error: unknown) => ({ error }),
    );
    const current = await renewPurchase(terms).catch(() => undefined);
    if (!current) void findOutAboutAccount(terms);
    if (current ? issuedAccountOf(current) : failure) throw failure?.error ?? new Error("The account still stands");
    if (!current || !isPaid(current)) handleCheckVirtualBankIssued(false);
    if (!current) throw new Error("The purchase could not be read again");
    return current;
  });
}

const dropAndChange = sendOnce(async (purchase: Purchase, complete: Complete, change: () => void) => {
  try {
    const current = await dropVirtualAccount(purchase);
    closePopup();
    if (isPaid(current)) complete(current);
    else change();
  } catch (error) {
    // While the account stands, so does the question: it can be confirmed again.
    if (!purchaseInfoVar().isVirtualBankIssued) closePopup();
    toastFailure(error);
  }
});

/** An account is issued for one purchase as it stands: while there is one, a change runs only once the buyer has given it up. */
export function useCheckIsVirtualBankIssued() {
  const { complete } = usePaymentNavigation();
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
      action() {
        const isStillInFront = watchScreen();
        return dropAndChange(purchase, complete, () => isStillInFront() && change?.());
      },
    });
  };
}
