import { expect, test } from "vitest";
import { canPay } from "@/features/checkout/pay/canPay";
import type { BrandPayTile } from "@/state/buying/brandPay";
import type { Checkout, Purchase, VirtualBankMethod } from "@/state/buying/checkout";
import type { ShippingAddress } from "@/state/person/userRecord";

const ready: Checkout = {
  purchase: {},
  checkList: [true, true, true],
  btnLoading: false,
  selectedAddress: { id: "SA1" } as ShippingAddress,
  selectedPaymentMethod: { radioValue: "General", paymentMethod: "IAMPORT_CARD" },
};

const fromAbroad = { purchase: { item: { isOnlyInspection: true } as Purchase["item"] } };
const withCode = (code: string, isAgreed: boolean) => ({ ...fromAbroad, personalCode: { code, isAgreed } });

const byDeposit = (change?: VirtualBankMethod): Partial<Checkout> => ({
  selectedPaymentMethod: { radioValue: "VirtualBank", paymentMethod: "TOSSPAYMENTS_VIRTUAL_BANK" },
  selectedVirtualBankMethod: {
    virtualBankAccountType: "HANA",
    virtualBankAccountName: "하나은행",
    refundVirtualBankAccountType: "WOORI",
    refundVirtualBankAccountName: "우리은행",
    refundVirtualBankAccountNumber: "1002123456789",
    refundVirtualBankAccountHolderName: "김서연",
    ...change,
  },
});

const byBrandPay: Partial<Checkout> = {
  selectedPaymentMethod: { radioValue: "BrandPay", paymentMethod: "TOSSPAYMENTS_BRAND_PAY" },
};

test.each<[string, boolean, Partial<Checkout>, BrandPayTile[]?]>([
  ["all is given", true, {}],
  ["one statement is not ticked", false, { checkList: [true, false, true] }],
  ["there is no address", false, { selectedAddress: undefined }],
  ["no way to pay is chosen", false, { selectedPaymentMethod: undefined }],
  ["the customs code is whole and agreed to", true, withCode("P123456789012", true)],
  ["the customs code is a digit short", false, withCode("P12345678901", true)],
  ["the customs code lacks consent", false, withCode("P123456789012", false)],
  ["both banks are known", true, byDeposit()],
  ["the issuing bank is missing", false, byDeposit({ virtualBankAccountType: undefined })],
  ["the refund account has no holder", false, byDeposit({ refundVirtualBankAccountHolderName: "" })],
  [
    "an account for goods from abroad is only looked at again",
    true,
    { ...byDeposit(), ...fromAbroad, isVirtualBankIssued: true },
  ],
  ["a registered card is in the middle", true, byBrandPay, [{ id: "BP1" }]],
  ["the tile that adds a card is in the middle", false, byBrandPay, [{ addCard: true }]],
  ["no card is registered", false, byBrandPay],
])("when %s, the button's readiness is %s", (_case, isReady, change, cards = []) => {
  expect(canPay({ ...ready, ...change }, cards)).toBe(isReady);
});
