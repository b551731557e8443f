// @vitest-environment jsdom

import { beforeEach, expect, test, vi } from "vitest";
import graphqlClient from "@/api/graphql/client";
import { checkFrontPopup } from "@/features/greetings/front/useFrontPopup";
import { VeskStorage, VeskStorageIds } from "@/session/storage";
import { HOUR } from "@/ui/timing/durations";

const { BackOffUntilAt, PopupFrontData, popupFrontExpiredTime, popupFrontOneTimePopup } = VeskStorageIds;
const NOW = 1_700_000_000_000;

function banners(imageUrl: string, hideDurationMinutes = 0) {
  const banner = {
    __typename: "PopUpBanner",
    id: "1",
    imageUrl,
    deepLink: null,
    nameTag: null,
    priority: 1,
    fromAt: 0,
    toAt: 0,
  };
  return {
    backOffUntilAt: NOW + HOUR,
    banners: [{ ...banner, createdAt: 0, updatedAt: 0 }],
    closeBtn: null,
    hideBtn: null,
    hideDurationMinutes,
    isSmallBtn: null,
  };
}
const nothing = { ...banners("none"), banners: [] };

/** The server's answer; a start that asks without one finds no server. */
let answer: object | undefined;
vi.stubGlobal("fetch", async () => {
  if (!answer) throw new TypeError("No network");
  return Response.json({ data: { userListFrontPopUpBanners: answer } });
});

/** One start of the app: what it greeted with, and whether it offered notifications. */
async function start(serverAnswer?: object) {
  answer = serverAnswer;
  await graphqlClient.clearStore();
  const shown: string[] = [];
  await checkFrontPopup({
    openFrontPopup: ({ banners: [first] }) => shown.push(first?.imageUrl ?? ""),
    offerNotifications: () => shown.push("notifications"),
  });
  return shown;
}

beforeEach(() => {
  vi.useFakeTimers({ toFake: ["Date"], now: NOW });
  VeskStorage.clearAll();
});

test("a banner greets at every start, and the server is asked again only after its pause", async () => {
  expect(await start(banners("a", 30))).toEqual(["a"]);
  expect(await start(banners("b", 30))).toEqual(["a"]);
  vi.setSystemTime(NOW + HOUR);
  expect(await start(banners("b", 30))).toEqual(["b"]);
});

test("a banner that is shown once stays closed until another comes", async () => {
  expect(await start(banners("a"))).toEqual(["a"]);
  VeskStorage.set(popupFrontOneTimePopup, true);
  expect(await start()).toEqual(["notifications"]);
  vi.setSystemTime(NOW + HOUR);
  expect(await start(banners("a"))).toEqual(["notifications"]);
  vi.setSystemTime(NOW + 3 * HOUR);
  expect(await start(banners("b"))).toEqual(["b"]);
});

test("a hidden banner waits, and nothing is offered meanwhile", async () => {
  VeskStorage.set(popupFrontExpiredTime, NOW + 1);
  expect(await start(banners("a", 30))).toEqual([]);
  vi.setSystemTime(NOW + 1);
  expect(await start()).toEqual(["a"]);
});

test.each([
  ["an empty answer", nothing],
  ["no answer", undefined],
])("%s leads to the offer of notifications", async (_, reply) => {
  VeskStorage.set(PopupFrontData, JSON.stringify(banners("old")));
  expect(await start(reply)).toEqual(["notifications"]);
  expect(VeskStorage.getString(PopupFrontData)).toBeUndefined();
});

test("text that is no record does not stop the greeting", async () => {
  VeskStorage.set(PopupFrontData, "{");
  expect(await start(banners("a"))).toEqual(["a"]);
  VeskStorage.set(BackOffUntilAt, NOW + HOUR);
  VeskStorage.set(PopupFrontData, "{");
  expect(await start(banners("a"))).toEqual([]);
});
