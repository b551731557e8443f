// @vitest-environment jsdom
import { expect, test } from "vitest";
import { serveShop } from "@/api/graphql/shop.fixture";
import { reloadBanks, useGetBankList } from "@/features/checkout/virtualAccount/useGetBankList";
import { showHook } from "@/platform/showHook.fixture";
import { handleSelectedRefundVirtualBank, purchaseInfoVar, virtualBankListVar } from "@/state/buying/checkout";
import { userVar } from "@/state/person/session";
import { BUYER_ID } from "../../../../operator/world/seed/people";

test("a refund account typed by hand outlasts the list of banks, whether that comes late or is asked for again", async () => {
  await serveShop(BUYER_ID);
  userVar({ id: BUYER_ID });
  const refundNumber = () => purchaseInfoVar().selectedVirtualBankMethod?.refundVirtualBankAccountNumber;
  showHook(useGetBankList);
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
