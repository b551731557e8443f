// @vitest-environment jsdom
import { createStore } from "jotai/vanilla";
import { beforeEach, expect, test } from "vitest";
import { plainStorage, VeskStorage } from "@/session/storage";
import { atomWithMMKV, atomWithVeskStorage } from "./atoms";

beforeEach(() => {
  VeskStorage.clearAll();
  plainStorage.clearAll();
});

test("a value is stored as double-encoded JSON, and read by a new store", () => {
  createStore().set(atomWithVeskStorage("@certifiactionStep", 1), 5);
  expect(VeskStorage.getString("@certifiactionStep")).toBe('"5"');
  expect(createStore().get(atomWithVeskStorage("@certifiactionStep", 1))).toBe(5);

  const keywords = atomWithMMKV<string[]>("FAQSearchKeywords", []);
  const atoms = createStore();
  atoms.set(keywords, ["배송"]);
  atoms.set(keywords, (before) => ["환불", ...before]);
  expect(createStore().get(atomWithMMKV("FAQSearchKeywords", []))).toEqual(["환불", "배송"]);
});

test.each([
  ["nothing", undefined],
  ["an empty text", ""],
  ["no JSON", "{"],
  ["a record encoded once", '{"room":[]}'],
  ["a number encoded once", "5"],
  ["a text that holds no JSON", '"{"'],
])("%s is read as the initial value and left alone", (_, stored) => {
  if (stored !== undefined) VeskStorage.set("@unSentMessages", stored);
  const unsent = { initial: true };
  expect(createStore().get(atomWithVeskStorage("@unSentMessages", unsent))).toBe(unsent);
  expect(VeskStorage.getString("@unSentMessages")).toBe(stored);
});

test("false and null are values too", () => {
  createStore().set(atomWithMMKV("isFirstInstalledUser", true), false);
  createStore().set(atomWithMMKV<string | null>("choice", "Three"), null);
  expect(createStore().get(atomWithMMKV("isFirstInstalledUser", true))).toBe(false);
  expect(createStore().get(atomWithMMKV<string | null>("choice", "Three"))).toBeNull();
});
