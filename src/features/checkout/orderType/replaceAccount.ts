import type { PurchaseTransactionTypeEnum } from "@/api/graphql/enums";
import { trackErrorBase } from "@/api/graphql/errorReports";
import { changeTransactionType } from "@/features/checkout/orderType/changeTransactionType";
import { dropVirtualAccount } from "@/features/checkout/virtualAccount/useCheckIsVirtualBankIssued";
import { isPaid, issuedAccountOf } from "@/features/payment/purchase/checkoutPurchase";
import { type PurchaseTerms, readPurchase } from "@/features/payment/purchase/requests";
import type { Complete } from "@/features/payment/usePaymentNavigation";
import type { Purchase } from "@/state/buying/checkout";
import { chatPurchaseVar, handleChatPurchase } from "@/state/messages/chat";
import { handleModalVarDismissPop } from "@/ui/popup/confirmPopup";
import { explainRefusal, NOT_REACHED } from "@/ui/popup/explainRefusal";
import { sendOnce } from "@/ui/timing/sendOnce";

/** While the account stood, the card of an open chat room had no way to buy. */
function updateRoom(purchase: Purchase) {
  if (chatPurchaseVar().id === purchase.id) handleChatPurchase(purchase);
}

/** After a failure, only the shop can tell whether the account still stands. */
async function describeAccount(purchaseId: string): Promise<string> {
  const current = await readPurchase(purchaseId).catch(() => undefined);
  if (!current) return NOT_REACHED;
  updateRoom(current);
  return issuedAccountOf(current)
    ? "기존 가상계좌로 계속 결제하실 수 있습니다."
    : "기존 가상계좌는 발급 취소되었습니다. 거래방법을 다시 선택해주세요.";
}

/** Gives up the issued account and trades the purchase in another way, for which a new account can be issued. */
export const replaceAccount = sendOnce(
  async (terms: PurchaseTerms, transactionType: PurchaseTransactionTypeEnum, complete: Complete) => {
    try {
      const current = await dropVirtualAccount(terms);
      handleModalVarDismissPop();
      if (isPaid(current)) return complete(current);
      updateRoom(current);
      await changeTransactionType(current.id, transactionType);
    } catch (error) {
      trackErrorBase({ error });
      explainRefusal("거래방법을 변경하지 못했습니다.", await describeAccount(terms.id));
    }
  },
);
