import { issuedAccountOf } from "@/features/payment/purchase/checkoutPurchase";
import {
  handleCheckVirtualBankIssued,
  handleClearSelectedVirtualBank,
  handleSetCheckList,
  handleSetSelectedPaymentMethod,
  purchaseInfoVar,
} from "@/state/buying/checkout";
import { awaitDeposit } from "@/state/buying/openPayments";
import { getKoreanBankName } from "@/ui/format/banks";

/** Restores the buyer's choices if a virtual account has been issued for the purchase. Otherwise, resets them. */
export function restoreCheckout() {
  const { purchase } = purchaseInfoVar();
  const account = issuedAccountOf(purchase);
  if (!account) {
    handleCheckVirtualBankIssued(false);
    handleSetCheckList(undefined, false, true);
    handleSetSelectedPaymentMethod("BrandPay", "TOSSPAYMENTS_BRAND_PAY");
    handleClearSelectedVirtualBank();
    return;
  }
  if (purchase.id) awaitDeposit(purchase.id, account.id, account.virtualBankAccountExpireAt ?? undefined);
  handleCheckVirtualBankIssued(true, {
    virtualBankAccountType: account.virtualBankAccountType ?? undefined,
    virtualBankAccountName: getKoreanBankName(account.virtualBankAccountType),
    refundVirtualBankAccountNumber: account.refundVirtualBankAccountNumber ?? "",
    refundVirtualBankAccountType: account.refundVirtualBankAccountType ?? undefined,
    refundVirtualBankAccountName: getKoreanBankName(account.refundVirtualBankAccountType),
    refundVirtualBankAccountHolderName: account.refundVirtualBankAccountHolder ?? "",
  });
  handleSetCheckList(undefined, true);
}
