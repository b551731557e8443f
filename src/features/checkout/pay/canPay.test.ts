import { expect, test } from "vitest";
import { canPay } from "@/features/checkout/pay/canPay";
import type { BrandPayTile } from "@/state/buying/brandPay";
import type { Checkout, Purchase, VirtualBankMethod } from "@/state/buying/checkout";
import type { ShippingAddress } from "@/state/user/userRecord";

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
  ["everything is filled in", true, {}],
  ["one statement is not checked", false, { checkList: [true, false, true] }],
  ["there is no address", false, { selectedAddress: undefined }],
  ["no payment method is chosen", false, { selectedPaymentMethod: undefined }],
  ["the customs code is complete, with consent", true, withCode("P123456789012", true)],
  ["the customs code is one digit too short", false, withCode("P12345678901", true)],
  ["the customs code lacks consent", false, withCode("P123456789012", false)],
  ["both banks are chosen", true, byDeposit()],
  ["the issuing bank is missing", false, byDeposit({ virtualBankAccountType: undefined })],
  ["the refund account has no holder", false, byDeposit({ refundVirtualBankAccountHolderName: "" })],
  [
    "the account for an item from abroad has already been issued",
    true,
    { ...byDeposit(), ...fromAbroad, isVirtualBankIssued: true },
  ],
  ["a registered card is selected", true, byBrandPay, [{ id: "BP1" }]],
  ["the tile that adds a card is selected", false, byBrandPay, [{ addCard: true }]],
  ["no card is registered", false, byBrandPay],
])("when %s, canPay returns %s", (_case, expected, change, cards = []) => {
  expect(canPay({ ...ready, ...change }, cards)).toBe(expected);
});
