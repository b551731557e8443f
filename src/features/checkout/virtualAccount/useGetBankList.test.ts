// @vitest-environment jsdom
import { expect, test } from "vitest";
import { startShop } from "@/api/graphql/shop.fixture";
import { reloadBanks, useGetBankList } from "@/features/checkout/virtualAccount/useGetBankList";
import { renderHook } from "@/platform/renderHook.fixture";
import { handleSelectedRefundVirtualBank, purchaseInfoVar, virtualBankListVar } from "@/state/buying/checkout";
import { userVar } from "@/state/user/session";
import { BUYER_ID } from "../../../../operator/world/seed/people";

test("keeps the refund account that the buyer entered, after loading and after reloading the banks", async () => {
  await startShop(BUYER_ID);
  userVar({ id: BUYER_ID });
  const refundNumber = () => purchaseInfoVar().selectedVirtualBankMethod?.refundVirtualBankAccountNumber;
  renderHook(useGetBankList);
  handleSelectedRefundVirtualBank({
    refundVirtualBankAccountName: "신한은행",
    refundVirtualBankAccountType: "SHINHAN",
    refundVirtualBankAccountNumber: "110123456789",
    refundVirtualBankAccountHolderName: "김서연",
  });
  await expect.poll(() => virtualBankListVar().length, { timeout: 10_000 }).toBeGreaterThan(0);
  expect(refundNumber()).toBe("110123456789");
  await reloadBanks();
  expect(refundNumber()).toBe("110123456789");
});
