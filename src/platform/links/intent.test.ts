import { expect, test } from "vitest";
import { plainAddress } from "./intent";

test.each([
  ["intent://pay?id=1#Intent;scheme=bankapp;package=com.bank;end", "bankapp://pay?id=1"],
  ["intent:bankapp://pay?id=1#Intent;package=com.bank;end", "bankapp://pay?id=1"],
  ["intent://a#b#Intent;package=com.bank;scheme=bankapp;end", "bankapp://a#b"],
  ["https://shop.example/#Intent;scheme=x;end", "https://shop.example/#Intent;scheme=x;end"],
])("%s leads to %s", (address, plain) => {
  expect(plainAddress(address)).toBe(plain);
});
