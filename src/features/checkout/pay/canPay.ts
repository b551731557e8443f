import { isCustomsSettled } from "@/features/checkout/customs/customsCode";
import { hasRefundAccount } from "@/features/checkout/virtualAccount/refundAccount";
import type { BrandPayTile } from "@/state/buying/brandPay";
import type { Checkout } from "@/state/buying/checkout";

/** Whether the buyer has given all that the chosen way to pay needs. */
export function canPay(checkout: Checkout, selectedCards: BrandPayTile[]): boolean {
  const { checkList, selectedAddress, selectedPaymentMethod, selectedVirtualBankMethod: bank } = checkout;
  if (!checkList.every(Boolean) || !selectedAddress?.id || !selectedPaymentMethod) return false;
  // The code went with the issue of the account, and is not asked for again to look at it.
  if (!checkout.isVirtualBankIssued && !isCustomsSettled(checkout)) return false;

  switch (selectedPaymentMethod.paymentMethod) {
    case "TOSSPAYMENTS_VIRTUAL_BANK":
      return Boolean(bank?.virtualBankAccountType && bank.virtualBankAccountName) && hasRefundAccount(bank);
    case "TOSSPAYMENTS_BRAND_PAY":
      return selectedCards.some(({ addCard }) => !addCard);
    default:
      return true;
  }
}
