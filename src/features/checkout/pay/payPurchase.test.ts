// @vitest-environment jsdom
import { expect, test } from "vitest";
import { type Fault, serveShop } from "@/api/graphql/shop.fixture";
import { reloadAddress } from "@/features/checkout/address/reloadAddress";
import { changeTransactionType } from "@/features/checkout/orderType/changeTransactionType";
import { payPurchase } from "@/features/checkout/pay/payPurchase";
import type { PayOrder } from "@/features/checkout/pay/ways";
import { isRegistered, loadBrandPayMethods } from "@/features/payment/brandPay/methods";
import { createPurchase } from "@/features/payment/purchase/requests";
import { paySplit } from "@/features/payment/split/paySplit";
import { firstRows } from "@/features/payment/split/splitRows";
import { withoutCredentials } from "@/platform/monitoring/withoutCredentials";
import { veskPayPaymentMethodsVar } from "@/state/buying/brandPay";
import {
  handleClearPurhchaseData,
  handleSetPurchaseData,
  handleSetSelectedAddress,
  purchaseInfoVar,
} from "@/state/buying/checkout";
import { openPaymentOf } from "@/state/buying/openPayments";
import { handleModalVarDismissPop, modalVar } from "@/ui/popup/confirmPopup";
import { applyCoupon } from "../../../../operator/world/ordering";
import { BUYER_ID } from "../../../../operator/world/seed/people";

const ITEM = "IT0000000003";
/** The shop refuses a payment that does not name it. */
const COUPON = "UC0000000001";
const REFUND_ACCOUNT = "1002123456789";

async function atCheckout() {
  const shop = await serveShop(BUYER_ID);
  handleClearPurhchaseData();
  const terms = { id: "", item: { id: ITEM }, needInspection: false };
  const { id } = await createPurchase(terms);
  applyCoupon(shop.world, shop.world.users.need(BUYER_ID), id, COUPON);
  handleSetPurchaseData(await createPurchase(terms));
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
  const agreedAmount = purchaseInfoVar().purchase.payAmount ?? 0;
  item.price += 100_000;

  expect(await issueAccount()).toBeUndefined();
  expect(modalVar().popModal).toMatchObject({ open: true, title: "결제 금액이 변경되었습니다." });
  expect(sent("acceptPurchaseNegotiation")).toEqual([]);

  const { payAmount } = purchaseInfoVar().purchase;
  expect(payAmount).toBeGreaterThan(agreedAmount);
  expect(await issueAccount()).toMatchObject({
    status: "ACCEPTED",
    payAmount,
    pendingPaymentTx: [{ virtualBankAccountType: "HANA", refundVirtualBankAccountType: "WOORI" }],
  });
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

const ACCEPTANCE = "acceptPurchaseNegotiation(";
const READ = "buyerGetPurchase(";

const methods = {
  BrandPay: "TOSSPAYMENTS_BRAND_PAY",
  QuickTransfer: "TOSSPAYMENTS_BANK_ACCOUNT_TRANSFER",
  VirtualBank: "TOSSPAYMENTS_VIRTUAL_BANK",
  General: "IAMPORT_CARD",
} as const;

/** Whether the payment goes on, and what is kept of it for later. */
type Course = ["goes on" | "is called failed", "atProvider" | "givenUp" | undefined];

test.each<[PayOrder["payType"], Course, ...faults: [field: string, fault: Fault][]]>([
  // Money may have been taken: only the completion screen can tell.
  ["BrandPay", ["goes on", undefined], [ACCEPTANCE, "answer lost"]],
  ["BrandPay", ["goes on", undefined], [ACCEPTANCE, "answer lost"], [READ, "request lost"]],
  ["BrandPay", ["goes on", undefined], [ACCEPTANCE, "request lost"]],
  // Nothing is charged yet.
  ["General", ["goes on", "atProvider"], [ACCEPTANCE, "answer lost"]],
  ["General", ["is called failed", "givenUp"], [ACCEPTANCE, "request lost"]],
  ["QuickTransfer", ["is called failed", "givenUp"], [ACCEPTANCE, "answer lost"], [READ, "request lost"]],
  ["VirtualBank", ["goes on", undefined], [ACCEPTANCE, "answer lost"]],
  ["VirtualBank", ["is called failed", undefined], [ACCEPTANCE, "request lost"]],
])("%s %j when %j, %j", async (payType, [result, kept], ...faults) => {
  const { disturb, world } = await atCheckout();
  handleModalVarDismissPop();
  const [card] = world.accounts.need(BUYER_ID).payMethods;
  const virtualBank = { virtualBankAccountType: "HANA", refundVirtualBankAccountType: "WOORI" } as const;
  const order: PayOrder = {
    payType,
    paymentMethod: methods[payType],
    card: { id: card?.id, installmentPeriod: 0 },
    promotionCardList: [],
    virtualBank: { ...virtualBank, refundVirtualBankAccountNumber: REFUND_ACCOUNT },
  };
  for (const fault of faults) disturb(...fault);

  const purchase = await payPurchase(order, () => undefined);
  expect([purchase ? "goes on" : "is called failed", modalVar().popModal.open]).toEqual([result, !purchase]);
  expect(openPaymentOf(purchaseInfoVar().purchase.id ?? "")?.stage).toBe(kept);
});

test("a split payment of which a part stays open is taken back, and is not called paid", async () => {
  const { world } = await atCheckout();
  const { payMethods } = world.accounts.need(BUYER_ID);
  for (const method of payMethods) method.isSlow = method === payMethods[1];
  const { payAmount = 0, id = "" } = purchaseInfoVar().purchase;
  await loadBrandPayMethods(payAmount);
  const rows = firstRows(veskPayPaymentMethodsVar().veskPayMethods.filter(isRegistered));
  const parts = rows.slice(0, 2).map((row, index) => ({ ...row, amount: index === 0 ? 100_000 : payAmount - 100_000 }));

  expect(await paySplit(parts)).toBeUndefined();
  expect(modalVar().popModal).toMatchObject({ open: true, title: "결제에 실패했습니다." });
  expect(world.purchases.need(id)).toMatchObject({ status: "NEGOTIATING", payments: [] });
});

test("a way to trade that was changed unheard, at the same price, is shown before it is paid", async () => {
  const { world, sent } = await atCheckout();
  const { id = "" } = purchaseInfoVar().purchase;
  world.purchases.need(id).transactionType = "DIRECT";

  expect(await issueAccount()).toBeUndefined();
  expect(modalVar().popModal).toMatchObject({ open: true, title: "거래방법이 변경되었습니다." });
  expect(purchaseInfoVar().purchase.transactionType).toBe("DIRECT");
  expect(sent("acceptPurchaseNegotiation")).toEqual([]);
});
