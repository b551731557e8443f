import type { PurchaseTransactionTypeEnum } from "@/api/graphql/enums";
import { trackErrorBase } from "@/api/graphql/errorReports";
import { changeTransactionType } from "@/features/checkout/orderType/changeTransactionType";
import {
  ACCOUNT_CANCELLED,
  cancelVirtualAccount,
} from "@/features/checkout/virtualAccount/useCheckIsVirtualBankIssued";
import { isPaid, issuedAccountOf } from "@/features/payment/purchase/checkoutPurchase";
import { type PurchaseTerms, readPurchase } from "@/features/payment/purchase/requests";
import type { ShowCompletion } from "@/features/payment/usePaymentNavigation";
import type { Purchase } from "@/state/buying/checkout";
import { chatPurchaseVar, handleChatPurchase } from "@/state/messages/chat";
import { keepPage } from "@/state/pageVar";
import { CHECK_NETWORK, showMessagePopup } from "@/ui/overlay/popup/showMessagePopup";
import { handleOpenToastMessage } from "@/ui/overlay/toast/toast";

/** Updates the purchase of an open chat room, whose item card had no buy button while the account was active. */
function updateChatRoom(purchase: Purchase) {
  if (chatPurchaseVar().id === purchase.id) handleChatPurchase(purchase);
}

/** Asks the server whether the account is still active, because that is unknown after a failure. */
async function describeAccount(purchaseId: string): Promise<string> {
  const current = await readPurchase(purchaseId).catch(() => undefined);
  if (!current) return CHECK_NETWORK;
  updateChatRoom(current);
  return issuedAccountOf(current)
    ? "기존 가상계좌로 계속 결제하실 수 있습니다."
    : "기존 가상계좌는 발급 취소되었습니다. 거래방법을 다시 선택해주세요.";
}

interface Asker {
  showCompletion: ShowCompletion;
  /** False if the buyer has gone on. */
  isStillInFront: () => boolean;
}

/** Cancels the issued account and changes the transaction type. After that, a new account can be issued. */
export async function replaceAccount(
  terms: PurchaseTerms,
  transactionType: PurchaseTransactionTypeEnum,
  { showCompletion, isStillInFront }: Asker,
) {
  const runInPage = keepPage();
  try {
    const current = await cancelVirtualAccount(terms);
    if (isPaid(current)) return isStillInFront() ? showCompletion(current) : undefined;
    updateChatRoom(current);
    await runInPage(() => changeTransactionType(current.id, transactionType));
    if (!isStillInFront()) handleOpenToastMessage(ACCOUNT_CANCELLED);
  } catch (error) {
    trackErrorBase({ error });
    const title = "거래방법을 변경하지 못했습니다.";
    const account = await describeAccount(terms.id);
    if (isStillInFront()) showMessagePopup(title, account);
    else handleOpenToastMessage(`${title}\n${account}`);
  }
}
