import { expect, test } from "vitest";
import { typedPoints } from "@/features/checkout/points/typedPoints";

const limits = { balance: 10_000, payable: 5_000, payAmount: 100_000 };
const reduced = { points: 5_000, notice: "포인트는 구매 금액의 최대 5%까지만 사용 가능합니다." };

test.each([
  ["3,000", {}, { points: 3_000 }],
  ["5000", {}, { points: 5_000 }],
  ["8000", {}, reduced],
  ["20000", {}, reduced],
  ["8000", { balance: 3_000 }, { points: 3_000 }],
  ["8000", { balance: 0 }, { points: 0 }],
  ["", {}, { points: 0 }],
  ["-5", {}, { points: 0 }],
  ["x1", {}, undefined],
  ["1", { payAmount: 0 }, undefined],
  ["1", { payable: 0 }, undefined],
])("the input %j with the limits %j gives %j", (text, change, result) => {
  expect(typedPoints(text, { ...limits, ...change })).toEqual(result);
});
