import { issuedAccountOf } from "@/features/payment/purchase/checkoutPurchase";
import type { Purchase } from "@/state/buying/checkout";
import { useCurrentLeftTime } from "@/ui/timing/useCurrentLeftTime";

/** The virtual account of a purchase. `timeLeft` is undefined if the server has not set an expiry time. */
export function useIssuedAccount(purchase: Partial<Purchase>) {
  const account = issuedAccountOf(purchase);
  const expireAt = account?.virtualBankAccountExpireAt ?? undefined;
  const timeLeft = useCurrentLeftTime(expireAt);
  if (!expireAt) return { account, isExpired: !account };
  return { account, timeLeft, isExpired: timeLeft === 0 };
}
