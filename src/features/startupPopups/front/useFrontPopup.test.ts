// @vitest-environment jsdom

import { beforeEach, expect, test, vi } from "vitest";
import graphqlClient from "@/api/graphql/client";
import { checkFrontPopup } from "@/features/startupPopups/front/useFrontPopup";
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
const noBanners = { ...banners("none"), banners: [] };

/** The server's answer. Without it, the request fails. */
let answer: object | undefined;
vi.stubGlobal("fetch", async () => {
  if (!answer) throw new TypeError("No network");
  return Response.json({ data: { userListFrontPopUpBanners: answer } });
});

/** Starts the app, and returns the banner's image and "notifications" if they were shown. */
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

test("a banner is shown at every start, and is fetched again only after `backOffUntilAt`", async () => {
  expect(await start(banners("a", 30))).toEqual(["a"]);
  expect(await start(banners("b", 30))).toEqual(["a"]);
  vi.setSystemTime(NOW + HOUR);
  expect(await start(banners("b", 30))).toEqual(["b"]);
});

test("a one-time banner stays closed until the server sends a new one", async () => {
  expect(await start(banners("a"))).toEqual(["a"]);
  VeskStorage.set(popupFrontOneTimePopup, true);
  expect(await start()).toEqual(["notifications"]);
  vi.setSystemTime(NOW + HOUR);
  expect(await start(banners("a"))).toEqual(["notifications"]);
  vi.setSystemTime(NOW + 3 * HOUR);
  expect(await start(banners("b"))).toEqual(["b"]);
});

test("while a banner is hidden, notifications are not offered either", async () => {
  VeskStorage.set(popupFrontExpiredTime, NOW + 1);
  expect(await start(banners("a", 30))).toEqual([]);
  vi.setSystemTime(NOW + 1);
  expect(await start()).toEqual(["a"]);
});

test.each([
  ["an empty answer", noBanners],
  ["no answer", undefined],
])("after %s, notifications are offered", async (_, reply) => {
  VeskStorage.set(PopupFrontData, JSON.stringify(banners("old")));
  expect(await start(reply)).toEqual(["notifications"]);
  expect(VeskStorage.getString(PopupFrontData)).toBeUndefined();
});

test("invalid JSON in the storage is ignored", async () => {
  VeskStorage.set(PopupFrontData, "{");
  expect(await start(banners("a"))).toEqual(["a"]);
  VeskStorage.set(BackOffUntilAt, NOW + HOUR);
  VeskStorage.set(PopupFrontData, "{");
  expect(await start(banners("a"))).toEqual([]);
});
