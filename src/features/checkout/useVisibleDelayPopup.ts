import { useAtomValue } from "jotai";
import { useEffect } from "react";
import { isCustomsSettled } from "@/features/checkout/customs/customsCode";
import { hideKeyboard } from "@/platform/keyboard";
import type { Checkout, Purchase } from "@/state/buying/checkout";
import { serverlessServiceControllerAtom } from "@/state/remoteSwitches/serviceController";
import { EnumPopUpModalCategory, handleModalVarPop } from "@/ui/popup/confirmPopup";

/** While inspections are late, whoever is about to pay for one is told so. */
export function useVisibleDelayPopup(purchase: Purchase | undefined, checkout: Checkout) {
  const { commisionConfirmPopup: areInspectionsLate } = useAtomValue(serverlessServiceControllerAtom);
  const isInspected = purchase?.transactionType === "INSPECTION" && !purchase.item.isConsignment;
  const isAboutToPay =
    purchase?.status !== "PAID" &&
    !checkout.isVirtualBankIssued &&
    checkout.checkList.every(Boolean) &&
    isCustomsSettled(checkout);
  const isDue = areInspectionsLate && isInspected && isAboutToPay;

  useEffect(() => {
    if (!isDue) return;
    hideKeyboard();
    handleModalVarPop({ open: true, title: "", category: EnumPopUpModalCategory.PopupDelay });
  }, [isDue]);
}
