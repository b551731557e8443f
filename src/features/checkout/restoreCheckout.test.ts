// @vitest-environment jsdom
import { beforeEach, expect, test } from "vitest";
import { serveShop } from "@/api/graphql/shop.fixture";
import { restoreCheckout } from "@/features/checkout/restoreCheckout";
import { reloadBanks } from "@/features/checkout/virtualAccount/useGetBankList";
import { createPurchase } from "@/features/payment/purchase/requests";
import {
  handleClearPurhchaseData,
  handleSelectedRefundVirtualBank,
  handleSetCheckList,
  handleSetPurchaseData,
  handleSetSelectedPaymentMethod,
  purchaseInfoVar,
} from "@/state/buying/checkout";
import { BUYER_ID } from "../../../operator/world/seed/people";

const BAG = "IT0000000003";
const AWAITS_DEPOSIT = "IT0000000344";
const typed = {
  refundVirtualBankAccountType: "WOORI",
  refundVirtualBankAccountName: "우리은행",
  refundVirtualBankAccountNumber: "1002123456789",
  refundVirtualBankAccountHolderName: "김서연",
} as const;

/** The buyer has agreed and chosen in a checkout before this one. */
beforeEach(async () => {
  await serveShop(BUYER_ID);
  handleClearPurhchaseData();
  handleSetCheckList(undefined, true);
  handleSetSelectedPaymentMethod("General", "IAMPORT_CARD");
  handleSelectedRefundVirtualBank(typed);
});

test.each([
  [BAG, { checkList: [false, false, false], selectedPaymentMethod: { radioValue: "BrandPay" } }],
  [AWAITS_DEPOSIT, { checkList: [true, true, true], selectedPaymentMethod: { radioValue: "VirtualBank" } }],
])("only an account that waits for its deposit stands for consent and choice: %s", async (itemId, checkout) => {
  handleSetPurchaseData(await createPurchase({ id: "", item: { id: itemId }, needInspection: false }));
  restoreCheckout();
  expect(purchaseInfoVar()).toMatchObject(checkout);
});

test("banks that arrive at another try leave the refund account that was typed", async () => {
  await reloadBanks();
  expect(purchaseInfoVar().selectedVirtualBankMethod).toMatchObject(typed);
});
