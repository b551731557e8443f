import { useState } from "react";
import { issuedAccountOf } from "@/features/payment/purchase/checkoutPurchase";
import { purchaseInfoVar } from "@/state/buying/checkout";
import { chatPurchaseVar } from "@/state/messages/chat";
import { useRunInPage } from "@/state/pageVar";
import { bottomModalVar } from "@/ui/overlay/bottomModal/bottomModal";

function sheetPurchase() {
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

/** Returns the purchase for an order-type sheet at its opening: the purchase of the open chat, or that of the checkout. */
export function useSheetPurchase(): SheetPurchase {
  const runInPage = useRunInPage();
  const [purchase] = useState(() => runInPage(sheetPurchase));
  return purchase;
}
