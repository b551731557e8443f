// @vitest-environment jsdom
import { expect, test } from "vitest";
import { serveShop } from "@/api/graphql/shop.fixture";
import { reloadAddress } from "@/features/checkout/address/reloadAddress";
import { changeTransactionType } from "@/features/checkout/orderType/changeTransactionType";
import { payPurchase } from "@/features/checkout/pay/payPurchase";
import { createPurchase } from "@/features/payment/purchase/requests";
import { withoutCredentials } from "@/platform/monitoring/withoutCredentials";
import {
  handleClearPurhchaseData,
  handleSetPurchaseData,
  handleSetSelectedAddress,
  purchaseInfoVar,
} from "@/state/buying/checkout";
import { modalVar } from "@/ui/popup/confirmPopup";
import { BUYER_ID } from "../../../../operator/world/seed/people";

const ITEM = "IT0000000003";
const REFUND_ACCOUNT = "1002123456789";

async function atCheckout() {
  const shop = await serveShop(BUYER_ID);
  handleClearPurhchaseData();
  handleSetPurchaseData(await createPurchase({ id: "", item: { id: ITEM }, needInspection: false }));
  await reloadAddress();
  return { ...shop, item: shop.world.items.need(ITEM), addresses: shop.world.accounts.need(BUYER_ID).addresses };
}

const issueAccount = () =>
  payPurchase(
    {
      payType: "VirtualBank",
      paymentMethod: "TOSSPAYMENTS_VIRTUAL_BANK",
      promotionCardList: [],
      virtualBank: {
        virtualBankAccountType: "HANA",
        refundVirtualBankAccountType: "WOORI",
        refundVirtualBankAccountNumber: REFUND_ACCOUNT,
      },
    },
    () => undefined,
  );

test("a price that has changed unseen is shown before it is paid", async () => {
  const { item, sent } = await atCheckout();
  item.price += 100_000;

  expect(await issueAccount()).toBeUndefined();
  expect(modalVar().popModal).toMatchObject({ open: true, title: "결제 금액이 변경되었습니다." });
  expect(sent("acceptPurchaseNegotiation")).toEqual([]);

  const { payAmount } = purchaseInfoVar().purchase;
  expect(payAmount).toBeGreaterThan(item.price);
  expect(await issueAccount()).toMatchObject({ status: "ACCEPTED", payAmount });
});

test("a change that is still under way at the press cannot raise what is paid", async () => {
  const { sent } = await atCheckout();
  void changeTransactionType(purchaseInfoVar().purchase.id ?? "", "INSPECTION");

  expect(await issueAccount()).toBeUndefined();
  expect(modalVar().popModal).toMatchObject({ open: true, title: "결제 금액이 변경되었습니다." });
  expect(sent("acceptPurchaseNegotiation")).toEqual([]);
});

test("the parcel goes to the chosen address as it reads after an edit, also when paying follows at once", async () => {
  const { addresses } = await atCheckout();
  const other = addresses.find(({ isDefault }) => !isDefault);
  const shown = purchaseInfoVar().selectedAddress;
  if (!other || !shown) throw new Error("The buyer has two addresses");
  handleSetSelectedAddress({ ...shown, id: other.id });
  other.address = { ...other.address, detail: "", phoneNumber: "010-0000-1111" };

  void reloadAddress();
  expect((await issueAccount())?.shippingAddress).toMatchObject({
    roadAddress: other.address.roadAddress,
    detail: "상세주소없음",
    phoneNumber: "010-0000-1111",
  });
});

test("what goes to monitoring names neither the buyer nor a bank account", async () => {
  await atCheckout();
  const purchase = await issueAccount();
  if (!purchase?.shippingAddress) throw new Error("The account was not issued");

  const { roadAddress, phoneNumber } = purchase.shippingAddress;
  const issued = purchase.pendingPaymentTx?.[0]?.virtualBankAccountNumber;
  for (const personal of [REFUND_ACCOUNT, issued, "김서연", roadAddress, phoneNumber]) {
    expect(JSON.stringify(purchase)).toContain(personal);
    expect(JSON.stringify(withoutCredentials(purchase))).not.toContain(personal);
  }
});
