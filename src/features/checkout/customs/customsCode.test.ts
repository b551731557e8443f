import { expect, test } from "vitest";
import { typedCode } from "@/features/checkout/customs/customsCode";

test.each([
  ["", "1", "P1"],
  ["", "P1234-5678 9012", "P123456789012"],
  ["P1", "P1p", "P1"],
  ["P1", "1", "1"],
  ["P123456789012", "P1234567890123", "P123456789012"],
])("after %j, typing %j leaves %j", (former, text, code) => {
  expect(typedCode(text, former)).toBe(code);
});
