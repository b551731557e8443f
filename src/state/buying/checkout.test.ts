// @vitest-environment jsdom
import { beforeEach, expect, test } from "vitest";
import {
  handleClearAllVeskPayMethod,
  handleSelectVeskPayInstallment,
  handleSelectVeskPayMethod,
  handleVeskPayPaymentMethods,
  veskPayPaymentMethodsVar,
} from "./brandPay";
import {
  handleBtnLoading,
  handleCheckVirtualBankIssued,
  handleClearPurhchaseData,
  handleClearSelectedVirtualBank,
  handleSelectedRefundVirtualBank,
  handleSetCheckList,
  handleSetPurchaseData,
  purchaseInfoVar,
} from "./checkout";

beforeEach(() => {
  handleClearPurhchaseData();
  handleClearAllVeskPayMethod();
});

test.each<[string, Parameters<typeof handleSetCheckList>, boolean[]]>([
  ["the first box", [0], [false, false, false]],
  ["another box", [2], [true, false, true]],
  ["all", [0, true, true], [true, true, true]],
  ["none", [1, false, true], [false, false, false]],
  ["nothing", [], [true, false, false]],
])("ticking %s", (_, args, boxes) => {
  handleSetCheckList(0);
  handleSetCheckList(...args);
  expect(purchaseInfoVar().checkList).toEqual(boxes);
});

test("handleSetPurchaseData merges a purchase, keeps btnLoading, and ignores data without an id", () => {
  handleSetPurchaseData({ id: "1", payAmount: 100 });
  handleBtnLoading(true);
  handleSetPurchaseData({ payAmount: 5 });
  handleSetPurchaseData({ id: "1", needInspection: true });
  expect(purchaseInfoVar()).toMatchObject({
    purchase: { id: "1", payAmount: 100, needInspection: true },
    btnLoading: true,
  });
});

test("an issued virtual account becomes the payment method; clearing the bank keeps the refund account", () => {
  handleSelectedRefundVirtualBank({ refundVirtualBankAccountNumber: "12" });
  handleCheckVirtualBankIssued(true, { virtualBankAccountName: "국민" });
  expect(purchaseInfoVar()).toMatchObject({
    isVirtualBankIssued: true,
    selectedPaymentMethod: { radioValue: "VirtualBank", paymentMethod: "TOSSPAYMENTS_VIRTUAL_BANK" },
    selectedVirtualBankMethod: { refundVirtualBankAccountNumber: "12", virtualBankAccountName: "국민" },
  });
  handleClearSelectedVirtualBank();
  expect(purchaseInfoVar().selectedVirtualBankMethod).toEqual({ refundVirtualBankAccountNumber: "12" });
});

test("each card has only the promotions that are still available", () => {
  const tomorrow = Date.now() + 86_400_000;
  const promotion = (cardName: string, balance: number, dueDateAt: number) => ({
    cardName,
    balance,
    dueDateAt,
    discountAmount: 1000,
    discountCode: `${cardName}${balance}`,
    minimumPaymentAmount: 0,
    maximumPaymentAmount: 0,
    isAdditionalDiscount: false,
  });
  const promotions = [
    promotion("국민", 2, tomorrow),
    promotion("국민", 0, tomorrow),
    promotion("", 1, tomorrow),
    promotion("신한", 1, Date.now() - 1),
    promotion("국민", 1, tomorrow),
  ];
  handleVeskPayPaymentMethods([], promotions);
  const { promotionCardList, promotionSortedCardListGroupByCardType: byCard } = veskPayPaymentMethodsVar();
  expect(promotionCardList).toHaveLength(5);
  expect(byCard).toEqual({ 국민: [promotions[0], promotions[4]] });
});

test("selecting another card resets the installments", () => {
  handleSelectVeskPayInstallment(3);
  expect(veskPayPaymentMethodsVar().selectedVeskPayMethods).toEqual([{ installmentPeriod: 3 }]);
  handleSelectVeskPayMethod({ id: "a" });
  handleSelectVeskPayInstallment(5);
  handleSelectVeskPayMethod({ id: "b" });
  expect(veskPayPaymentMethodsVar().selectedVeskPayMethods).toEqual([{ id: "b", installmentPeriod: 0 }]);
});
