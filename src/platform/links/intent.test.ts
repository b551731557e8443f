import { expect, test } from "vitest";
import { toPlainAddress, toSafeAddress } from "./intent";

test.each([
  ["intent://pay?id=1#Intent;scheme=bankapp;package=com.bank;end", "bankapp://pay?id=1"],
  ["intent:bankapp://pay?id=1#Intent;package=com.bank;end", "bankapp://pay?id=1"],
  ["intent://a#b#Intent;package=com.bank;scheme=bankapp;end", "bankapp://a#b"],
  ["https://shop.example/#Intent;scheme=x;end", "https://shop.example/#Intent;scheme=x;end"],
])("%s becomes %s", (address, plain) => {
  expect(toPlainAddress(address)).toBe(plain);
});

test("a page's intent loses its component, selector and extras", () => {
  const intent = "intent://pay#Intent;scheme=bankapp;component=com.bank/.Debug;S.secret=1;SEL;package=com.other;end";
  expect(toSafeAddress(intent)).toBe("bankapp://pay");
});

test.each([
  "intent:#Intent;component=com.shop/.Hidden;end",
  "intent:///data/data/com.shop/files#Intent;scheme=file;end",
  "intent://contacts/people#Intent;scheme=CONTENT;end",
  "javascript:alert(1)",
])("a page may not open %s", (address) => {
  expect(() => toSafeAddress(address)).toThrow();
});
