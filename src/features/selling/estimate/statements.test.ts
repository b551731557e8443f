import { expect, test } from "vitest";
import {
  firstInspectedStatement,
  firstPlainStatement,
  generalStatement,
  type Statement,
} from "@/features/selling/estimate/statements";

const plain = {
  itemPriceAmount: 100_000,
  commissionRate: 10,
  commissionAmount: 10_000,
  willBeSettlementAmount: 89_000,
};
const event = { ...plain, discountCommissionAmount: 2_000, discountCommissionRate: 2 };
const signedUp = new Date(2024, 0, 5).getTime();

/** The settlement, then the amounts of the fee's lines. Struck-through amounts are in brackets. */
const read = ({ settlement, isEvent, lines }: Statement) =>
  [
    isEvent && "이벤트",
    settlement,
    ...lines.slice(1).map(({ amount, isStruck }) => (isStruck ? `[${amount}]` : amount)),
  ]
    .filter(Boolean)
    .join(" ");

test.each([
  [generalStatement(plain), "89,000원 10,000원"],
  [generalStatement({ ...plain, commissionAmount: 0 }), "89,000원 - 원"],
  [generalStatement(event), "이벤트 89,000원 [10,000원] 8,000원"],
  [generalStatement({ ...event, commissionAmount: 0 }), "이벤트 89,000원 [0원] 무료"],
  [firstInspectedStatement(event, signedUp), "이벤트 100,000원 무료 [10,000원]"],
  [firstPlainStatement(event), "이벤트 92,000원 8,000원 [10,000원]"],
  [firstPlainStatement(plain), "90,000원 10,000원"],
])("statement %#", (statement, text) => {
  expect(read(statement)).toBe(text);
});

test("the first-sale benefit ends 30 days after sign-up", () => {
  expect(firstInspectedStatement(plain, signedUp).note).toContain("* 2월 04일(");
});
