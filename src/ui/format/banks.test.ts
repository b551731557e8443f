import { expect, test } from "vitest";
import { getBanks, getKoreanBankName } from "@/ui/format/banks";

test.each([
  ["KOOKMIN", "KB국민은행"],
  ["IBK", "IBK"],
  [null, ""],
])("the bank type %s has the name %j", (type, name) => {
  expect(getKoreanBankName(type)).toBe(name);
});

test.each([
  ["KB국민은행", "KOOKMIN"],
  ["국민은행", "fallback"],
  ["IBK", "fallback"],
])("the bank name %s has the type %s", (name, type) => {
  expect(getBanks(name, "fallback")).toBe(type);
});
