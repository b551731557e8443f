import { issuedAccountOf } from "@/features/payment/purchase/checkoutPurchase";
import { purchaseInfoVar } from "@/state/buying/checkout";
import { chatPurchaseVar } from "@/state/messages/chat";
import { bottomModalVar } from "@/ui/popup/bottomModal";

/** The purchase that an order-type sheet is about: the open chat's, or the one that waits for its checkout. */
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
    /** A virtual account waits for its deposit: new terms need a new one. */
    hasVirtualAccount: issuedAccountOf({ pendingPaymentTx }) !== undefined,
  };
}
export type SheetPurchase = ReturnType<typeof sheetPurchase>;
