import { expect, test } from "vitest";
import { typedCode } from "@/features/checkout/customs/customsCode";

test.each([
  ["", "1", "P1"],
  ["", "P1234-5678 9012", "P123456789012"],
  ["P1", "P1p", "P1"],
  ["P1", "1", "1"],
  ["P123456789012", "P1234567890123", "P123456789012"],
])("changes %j with the input %j to %j", (previousCode, text, code) => {
  expect(typedCode(text, previousCode)).toBe(code);
});
