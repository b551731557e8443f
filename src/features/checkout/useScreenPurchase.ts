import { useFocusEffect } from "@react-navigation/native";
import { useAtomValue } from "jotai";
import { useCallback, useEffect, useLayoutEffect, useState } from "react";
import { reloadAddress } from "@/features/checkout/address/reloadAddress";
import { restoreCheckout } from "@/features/checkout/restoreCheckout";
import { useGoBackScreenPurchase } from "@/features/checkout/useGoBackScreenPurchase";
import { useOwnCheckout } from "@/features/checkout/useOwnCheckout";
import { useVisibleDelayPopup } from "@/features/checkout/useVisibleDelayPopup";
import { useGetBankList } from "@/features/checkout/virtualAccount/useGetBankList";
import { useUnlockCheckout } from "@/features/payment/purchase/checkoutLock";
import { isStored, issuedAccountOf } from "@/features/payment/purchase/checkoutPurchase";
import { useUnfinishedWork } from "@/navigation/unfinished/useUnfinishedWork";
import { type Checkout, handlePointInputValue } from "@/state/buying/checkout";
import { showOnScreen } from "@/state/buying/openPayments";
import { serverlessServiceControllerAtom } from "@/state/remoteSwitches/serviceController";

/** Resets the state of the previous checkout. Returns false until then, so that no section shows the old state. */
function useRestoredCheckout({ purchase }: Checkout) {
  const [isRestored, setRestored] = useState(false);
  useLayoutEffect(() => {
    restoreCheckout();
    setRestored(true);
  }, []);

  const hasAccount = issuedAccountOf(purchase) !== undefined;
  useLayoutEffect(() => {
    if (hasAccount) restoreCheckout();
  }, [hasAccount]);
  return isRestored;
}

export function useScreenPurchase() {
  const checkout = useOwnCheckout();
  const isRestored = useRestoredCheckout(checkout);
  const purchase = isRestored && isStored(checkout.purchase) ? checkout.purchase : undefined;
  useGetBankList();
  useVisibleDelayPopup(purchase, checkout);
  useEffect(() => () => handlePointInputValue(0), []);

  // The checkout shows the account and checks its deposit.
  const accountOf = checkout.isVirtualBankIssued && purchase?.status === "ACCEPTED" ? purchase.id : undefined;
  useFocusEffect(useCallback(() => (accountOf ? showOnScreen(accountOf) : undefined), [accountOf]));

  useUnlockCheckout();
  useUnfinishedWork({ isOpen: checkout.purchase.status !== "PAID" });
  useFocusEffect(useCallback(() => void reloadAddress(), []));

  const { transactionTypeByUserId } = useAtomValue(serverlessServiceControllerAtom);
  const limit = transactionTypeByUserId?.find(({ userId }) => userId && userId === purchase?.item.seller?.id);
  const hasTransactionTypeChoice = !limit || (limit.transactionTypes?.length ?? 0) >= 2;

  return { checkout, purchase, hasTransactionTypeChoice, onGoBack: useGoBackScreenPurchase() };
}
