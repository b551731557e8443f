import { useState } from "react";
import { isPaid, isStored, issuedAccountOf } from "@/features/payment/purchase/checkoutPurchase";
import type { Purchase } from "@/state/buying/checkout";
import { useCurrentLeftTime } from "@/ui/timing/useCurrentLeftTime";

/**
 * The virtual account of a purchase, also while the sheet closes after the deposit. `timeLeft` is undefined if the
 * server has not set an expiry time.
 */
export function useIssuedAccount(purchase: Partial<Purchase>) {
  const issued = issuedAccountOf(purchase);
  const [last, setLast] = useState(issued);
  if (issued && issued !== last) setLast(issued);

  const account = isStored(purchase) && isPaid(purchase) ? last : issued;
  const expireAt = account?.virtualBankAccountExpireAt ?? undefined;
  const timeLeft = useCurrentLeftTime(expireAt);
  if (!expireAt) return { account, isExpired: !account };
  return { account, timeLeft, isExpired: timeLeft === 0 };
}
