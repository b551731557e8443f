import { isCustomsInfoComplete } from "@/features/checkout/customs/customsCode";
import { hasRefundAccount } from "@/features/checkout/virtualAccount/refundAccount";
import type { BrandPayTile } from "@/state/buying/brandPay";
import type { Checkout } from "@/state/buying/checkout";

/** True if the buyer has entered everything that the chosen payment method needs. */
export function canPay(checkout: Checkout, selectedCards: BrandPayTile[]): boolean {
  const { checkList, selectedAddress, selectedPaymentMethod, selectedVirtualBankMethod: bank } = checkout;
  if (!checkList.every(Boolean) || !selectedAddress?.id || !selectedPaymentMethod) return false;
  // The customs code was sent when the account was issued. After that, the button only shows the account.
  if (!checkout.isVirtualBankIssued && !isCustomsInfoComplete(checkout)) return false;

  switch (selectedPaymentMethod.paymentMethod) {
    case "TOSSPAYMENTS_VIRTUAL_BANK":
      return Boolean(bank?.virtualBankAccountType && bank.virtualBankAccountName) && hasRefundAccount(bank);
    case "TOSSPAYMENTS_BRAND_PAY":
      return selectedCards.some(({ addCard }) => !addCard);
    default:
      return true;
  }
}
