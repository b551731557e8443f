import { useAtomValue } from "jotai";
import { useEffect } from "react";
import { isCustomsInfoComplete } from "@/features/checkout/customs/customsCode";
import { hideKeyboard } from "@/platform/keyboard";
import type { Checkout, Purchase } from "@/state/buying/checkout";
import { serverlessServiceControllerAtom } from "@/state/remoteSwitches/serviceController";
import { EnumPopUpModalCategory, handleModalVarPop } from "@/ui/overlay/confirmPopup/confirmPopup";

/**
 * Shows a popup before the payment of an inspected purchase, while a remote setting says that inspections are delayed.
 */
export function useVisibleDelayPopup(purchase: Purchase | undefined, checkout: Checkout) {
  const { commisionConfirmPopup: areInspectionsDelayed } = useAtomValue(serverlessServiceControllerAtom);
  const isInspected = purchase?.transactionType === "INSPECTION" && !purchase.item.isConsignment;
  const isAboutToPay =
    purchase?.status !== "PAID" &&
    !checkout.isVirtualBankIssued &&
    checkout.checkList.every(Boolean) &&
    isCustomsInfoComplete(checkout);
  const needsPopup = areInspectionsDelayed && isInspected && isAboutToPay;

  useEffect(() => {
    if (!needsPopup) return;
    hideKeyboard();
    handleModalVarPop({ open: true, title: "", category: EnumPopUpModalCategory.PopupDelay });
  }, [needsPopup]);
}
