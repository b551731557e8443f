import { useReactiveVar } from "@apollo/client/react";
import { useIsFocused } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { type Checkout, purchaseInfoVar } from "@/state/buying/checkout";

function hasOtherItem(shared: Checkout, own: Checkout): boolean {
  const itemId = shared.purchase.item?.id;
  const ownItemId = own.purchase.item?.id;
  return itemId !== undefined && ownItemId !== undefined && itemId !== ownItemId;
}

/**
 * Returns the checkout of the item for which the screen was opened. All checkout screens share `purchaseInfoVar`. If
 * the buyer opens a link and starts to buy another item, that purchase replaces the shared value. This hook keeps its
 * own copy, and restores it when the buyer returns.
 */
export function useOwnCheckout(): Checkout {
  const shared = useReactiveVar(purchaseInfoVar);
  const [own, setOwn] = useState(shared);
  const isReplaced = hasOtherItem(shared, own);
  if (!isReplaced && own !== shared) setOwn(shared);

  const isFocused = useIsFocused();
  useEffect(() => {
    // A payment of the other item can still be running, and locks every checkout.
    if (isFocused && isReplaced) purchaseInfoVar({ ...own, btnLoading: purchaseInfoVar().btnLoading });
  }, [isFocused, isReplaced, own]);

  return isReplaced ? own : shared;
}
