// @vitest-environment jsdom
import { beforeEach, expect, test } from "vitest";
import { startShop } from "@/api/graphql/shop.fixture";
import { restoreCheckout } from "@/features/checkout/restoreCheckout";
import { reloadBanks } from "@/features/checkout/virtualAccount/useGetBankList";
import { createPurchase } from "@/features/items/buying";
import { cancelPaymentsAtSignOut } from "@/features/payment/openPayments/cancelPaymentsAtSignOut";
import {
  handleClearPurhchaseData,
  handleSelectedRefundVirtualBank,
  handleSetCheckList,
  handleSetPurchaseData,
  handleSetSelectedPaymentMethod,
  purchaseInfoVar,
} from "@/state/buying/checkout";
import { beginPayment, giveUpPayment } from "@/state/buying/openPayments";
import { userVar } from "@/state/user/session";
import { MINUTE } from "@/ui/timing/durations";
import { BUYER_ID } from "../../../operator/world/seed/people";

const BAG = "IT0000000003";
const AWAITS_DEPOSIT = "IT0000000344";
const typed = {
  refundVirtualBankAccountType: "WOORI",
  refundVirtualBankAccountName: "우리은행",
  refundVirtualBankAccountNumber: "1002123456789",
  refundVirtualBankAccountHolderName: "김서연",
} as const;

/** The buyer has accepted the statements and chosen a payment method in a previous checkout. */
beforeEach(async () => {
  await startShop(BUYER_ID);
  handleClearPurhchaseData();
  handleSetCheckList(undefined, true);
  handleSetSelectedPaymentMethod("General", "IAMPORT_CARD");
  handleSelectedRefundVirtualBank(typed);
});

test.each([
  [BAG, { checkList: [false, false, false], selectedPaymentMethod: { radioValue: "BrandPay" } }],
  [AWAITS_DEPOSIT, { checkList: [true, true, true], selectedPaymentMethod: { radioValue: "VirtualBank" } }],
])("restores the previous choices only for an issued virtual account: %s", async (itemId, checkout) => {
  handleSetPurchaseData(await createPurchase(itemId));
  restoreCheckout();
  expect(purchaseInfoVar()).toMatchObject(checkout);
});

test("an account whose request had no response is kept at sign-out if the checkout has shown its number", async () => {
  const { sent } = await startShop(BUYER_ID);
  userVar({ id: BUYER_ID });
  const purchase = await createPurchase(AWAITS_DEPOSIT);
  beginPayment({ purchaseId: purchase.id, mayStartUntil: Date.now() + MINUTE });
  giveUpPayment(purchase.id);
  handleSetPurchaseData(purchase);
  restoreCheckout();
  await cancelPaymentsAtSignOut();
  expect(sent("buyerCancelPurchaseSellerNegotiationAcceptance")).toEqual([]);
});

test("reloading the banks keeps the refund account that the buyer entered", async () => {
  await reloadBanks();
  expect(purchaseInfoVar().selectedVirtualBankMethod).toMatchObject(typed);
});
