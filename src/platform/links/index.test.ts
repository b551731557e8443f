// @vitest-environment jsdom
import { startActivityAsync } from "expo-intent-launcher";
import { Linking, Platform } from "react-native";
import { beforeEach, expect, test, vi } from "vitest";

vi.mock("expo-intent-launcher", () => ({ startActivityAsync: vi.fn() }));
// With its extension, because tests otherwise import the browser's version.
const { openFromPage } = await vi.importActual<typeof import("./index")>("./index.ts");
const openURL = vi.spyOn(Linking, "openURL").mockResolvedValue(undefined);
beforeEach(() => {
  openURL.mockClear();
  Object.assign(Platform, { OS: "android" });
});

const succeeds = (opening: Promise<void>) =>
  opening.then(
    () => true,
    () => false,
  );
const storePage = (id: string) => `https://play.google.com/store/apps/details?id=${id}&hl=ko`;

test.each([
  ["intent://pay#Intent;scheme=bankapp;package=com.bank;end", "ERR_UNEXPECTED", storePage("com.bank")],
  ["bankapp://pay", "ERR_UNEXPECTED", storePage("com.kakao.talk")],
  ["ispmobile://TID=1", "ERR_UNEXPECTED", storePage("kvp.jjy.MispAndroid320")],
  ["intent://pay#Intent;scheme=bankapp;package=com.bank;end", "E_ACTIVITY_ALREADY_STARTED", undefined],
  ["tel:0212345678", "ERR_UNEXPECTED", undefined],
  ["market://details?id=com.bank", "ERR_UNEXPECTED", undefined],
])("if Android refuses %s with %s, this opens: %s", async (address, code, opened) => {
  vi.mocked(startActivityAsync).mockRejectedValue(Object.assign(new Error(), { code }));
  const isOpened = await succeeds(openFromPage(address));
  expect(openURL.mock.calls).toEqual(opened ? [[opened]] : []);
  expect(isOpened).toBe(opened !== undefined);
});

test.each([
  ["ispmobile://TID=1", "is missing", ["https://apps.apple.com/app/id369125087"], true],
  ["ispmobile://TID=1", "is declined", [], true],
  ["unknown://pay", "is missing", [], false],
])("if the app for %s %s on an iPhone, this opens: %o", async (address, state, opened, isHandled) => {
  Object.assign(Platform, { OS: "ios" });
  vi.spyOn(Linking, "canOpenURL").mockResolvedValue(state !== "is missing");
  openURL.mockRejectedValueOnce(new Error("Unable to open URL"));
  const hasResolved = await succeeds(openFromPage(address));
  expect(openURL.mock.calls.flat()).toEqual([address, ...opened]);
  expect(hasResolved).toBe(isHandled);
});
