import { expect, test } from "vitest";
import { valueText } from "@/features/priceLines/priceLine";

test.each([
  ["상품 금액", "120,000", "120,000원"],
  ["포인트 사용", "-5,000", "-5,000P"],
  ["정품 검수비", "무료", "무료"],
  ["거래 일시", "2026.03.01 12:30", "2026.03.01 12:30"],
])("shows %s with the value %s as %s", (key, value, text) => {
  expect(valueText({ key, value })).toBe(text);
});
