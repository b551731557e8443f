import { useReactiveVar } from "@apollo/client/react";
import { useIsFocused } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { type Checkout, purchaseInfoVar } from "@/state/buying/checkout";

function isAboutOtherItem(checkout: Checkout, own: Checkout): boolean {
  const [itemId, ownId] = [checkout, own].map(({ purchase }) => purchase.item?.id);
  return itemId !== undefined && ownId !== undefined && itemId !== ownId;
}

/**
 * The checkout as the screen was opened for it. There is one shared record, and a link can lead to another item over
 * the screen: a purchase that is begun there takes the record until the buyer comes back.
 */
export function useOwnCheckout(): Checkout {
  const shared = useReactiveVar(purchaseInfoVar);
  const [own, setOwn] = useState(shared);
  const isTaken = isAboutOtherItem(shared, own);
  if (!isTaken && own !== shared) setOwn(shared);

  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused && isTaken) purchaseInfoVar(own);
  }, [isFocused, isTaken, own]);

  return isTaken ? own : shared;
}
