import { issuedAccountOf } from "@/features/payment/purchase/checkoutPurchase";
import { purchaseInfoVar } from "@/state/buying/checkout";
import { chatPurchaseVar } from "@/state/messages/chat";
import { bottomModalVar } from "@/ui/overlay/bottomModal/bottomModal";

/** Returns the purchase for the order-type sheets: the purchase of the open chat, or that of the checkout. */
export function sheetPurchase() {
  const { option } = bottomModalVar();
  const isFromChat = option === "ScreenChatRoom";
  const {
    id = "",
    item,
    pendingPaymentTx,
    needInspection,
  } = isFromChat ? chatPurchaseVar() : purchaseInfoVar().purchase;
  return {
    option,
    isFromChat,
    id,
    item,
    needInspection: needInspection ?? false,
    isDirectAllowed: Boolean(item && "isAllowDirectTransaction" in item && item.isAllowDirectTransaction),
    /** True while a virtual account waits for its deposit. A change of the transaction type needs a new account. */
    hasVirtualAccount: issuedAccountOf({ pendingPaymentTx }) !== undefined,
  };
}
export type SheetPurchase = ReturnType<typeof sheetPurchase>;
