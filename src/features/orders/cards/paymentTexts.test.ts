import { expect, test } from "vitest";
import { describePayments, paidAmountText, refundAmountText } from "@/features/orders/cards/paymentTexts";

const card = (cardName: string, cardNumber: string) => ({ paymentMethodCard: { cardName, cardNumber } });
const account = { paymentMethod: { type: "VIRTUAL_BANK_ACCOUNT", name: "국민", number: "700" } };

test.each([
  ["a provider, whatever the card", [[{ ...card("신한", "1"), pgType: "IMPORT_TOSS_PAY" }]], "토스 간편 결제"],
  ["a virtual account", [[account]], "국민 은행 가상 계좌 700"],
  ["the second attempt", [[{}, card("신한", "1")]], "신한 ****-****-****-1"],
  [
    "each part of a split payment",
    [[card("신한", "1")], [account], [{}], [card("현대", "2")]],
    "신한 ****-****-****-1\n국민 은행 700\n현대 ****-****-****-2",
  ],
  ["nothing", [], ""],
])("describes %s", (_case, payments, text) => {
  expect(describePayments({ payments: payments.map((paymentTxs) => ({ paymentTxs })) })).toBe(text);
});

test.each([
  [1_234_000, 5, "1,234,000원"],
  [0, 5_000, "5,000원"],
  [0, 0, "0원"],
])("shows an order of %i won, with a first transaction of %i won, as %s", (payAmount, amount, text) => {
  expect(paidAmountText({ payAmount, payments: [{ paymentTxs: [{ amount }] }] })).toBe(text);
});

test.each([
  ["an instant discount", [809_930], "809,930원"],
  ["a split payment", [400_000, 414_930], "814,930원"],
  ["a refused attempt that is still listed", [814_930, 814_930], "814,930원"],
  ["a server that does not say what was paid", [0], "814,930원"],
])("shows the refund of an order of 814,930 won after %s", (_case, paidAmounts, text) => {
  const payments = paidAmounts.map((paidAmount) => ({ paidAmount, paymentTxs: [{ amount: 814_930 }] }));
  expect(refundAmountText({ payAmount: 814_930, payments })).toBe(text);
});
