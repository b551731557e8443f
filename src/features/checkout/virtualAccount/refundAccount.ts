import type { VirtualBankMethod } from "@/state/buying/checkout";

export function hasRefundAccount(method: VirtualBankMethod = {}): boolean {
  return Boolean(
    method.refundVirtualBankAccountType &&
      method.refundVirtualBankAccountName &&
      method.refundVirtualBankAccountNumber &&
      method.refundVirtualBankAccountHolderName,
  );
}

const emoji = /[\u2011-\u27BF\uE000-\uF8FF\u{1F000}-\u{1F7FF}\u{1F910}-\u{1F9FF}]/u;

export const isHolderName = (text: string) => !emoji.test(text);

export const BANK_STEP = 0;
export const ACCOUNT_STEP = 1;
