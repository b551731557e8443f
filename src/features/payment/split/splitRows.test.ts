// @vitest-environment jsdom
import { expect, test } from "vitest";
import { outcomesOf, type SplitPayRow, withAmount } from "@/features/payment/split/splitRows";
import type { BrandPayMethod } from "@/state/buying/brandPay";

const row = (cardType: string, amount: number): SplitPayRow => ({
  method: { cardType } as BrandPayMethod,
  isSelected: true,
  amount,
  installment: 3,
});

test.each([
  [50_000, 3],
  [49_999, 0],
  [0, 3],
])("a part of %i won keeps %i of its 3 months", (amount, months) => {
  expect(withAmount(row("신한", 60_000), amount).installment).toBe(months);
});

test("assigns each result to the card that was charged, and skips unused cards", () => {
  const rows = [row("BC", 0), row("신한", 1), row("국민", 1), row("우리", 1), row("하나", 1)];
  const payments = [
    { paidAmount: 1 },
    { paidAmount: 0, reason: "한도초과" },
    { paidAmount: 0, reason: "Request failed" },
    { paidAmount: 0, reason: "미결제" },
  ];
  expect(outcomesOf(payments, rows)).toEqual([
    { id: 1, bank: "신한", type: "success", message: "결제 성공" },
    { id: 2, bank: "국민", type: "failed", message: "결제 실패 (한도초과)" },
    { id: 3, bank: "우리", type: "failed", message: "결제 실패 " },
    { id: 4, bank: "하나", message: "미결제" },
  ]);
});
