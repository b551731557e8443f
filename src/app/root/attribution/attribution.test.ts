// @vitest-environment jsdom
import { beforeEach, expect, test, vi } from "vitest";
import { dropExpiredPromotion, registerVisitor } from "@/app/root/attribution/externalPromotion";
import { destinationOf } from "@/app/root/attribution/useAppsFlyerDeepLink";
import { VeskStorage, VeskStorageIds } from "@/session/storage";
import { bottomModalVar, handleCloseBottomModal } from "@/ui/popup/bottomModal";

test.each([
  ["a visitor's code before any link", true, { deep_link_sub1: "V1", deep_link_value: "a" }, { visitor: "V1" }],
  ["its own link after an installation", true, { deep_link_value: "vesk%3A%2F%2Ffaq" }, { link: "vesk://faq" }],
  ["the common link otherwise", true, { deepLink: "vesk%3A%2F%2Ffaq", af_dp: "b" }, { link: "vesk://faq" }],
  ["the older form of the link", false, { af_dp: "vesk%3A%2F%2Ffaq" }, { link: "vesk://faq" }],
  ["nothing in an installed app", false, { deep_link_sub1: "V1", deep_link_value: "a" }, undefined],
  ["nothing without data", false, undefined, undefined],
])("an attribution link leads by %s", (_, isDeferred, data, destination) => {
  expect(destinationOf({ isDeferred, data })).toEqual(destination);
});

const key = VeskStorageIds.ExternalDefferred;
vi.setSystemTime(new Date(2024, 2, 5, 12));
const soon = Date.now() + 60_000;
const past = Date.now() - 60_000;
const promotions = {
  CODE: { open: true, expiredAt: soon, promotionCode: "WELCOME", deepLink: "vesk://faq" },
  LINK: { open: true, expiredAt: soon, deepLink: "vesk://faq" },
  CLOSED: { open: false, expiredAt: soon, promotionCode: "WELCOME" },
  EXPIRED: { open: true, expiredAt: past, promotionCode: "WELCOME" },
};
vi.stubGlobal("fetch", async () =>
  Response.json({ body: JSON.stringify({ showExternalNoticeModal: { dev: promotions, prod: {} } }) }),
);

beforeEach(() => {
  handleCloseBottomModal();
  VeskStorage.set(key, JSON.stringify({ promotionCode: "FORMER" }));
});

test.each([
  ["CODE", "WELCOME", "ExternalPromotion"],
  ["LINK", "FORMER", "vesk://faq"],
  ["CLOSED", undefined, undefined],
  ["EXPIRED", undefined, undefined],
  ["code", "FORMER", undefined],
  ["constructor", "FORMER", undefined],
])("a visitor with the code %s keeps the promotion %s and is led to %s", async (code, kept, opened) => {
  const followed: string[] = [];
  await registerVisitor(code, (link) => followed.push(link));
  expect(JSON.parse(VeskStorage.getString(key) ?? "{}").promotionCode).toBe(kept);
  expect([...bottomModalVar().categories, ...followed][0]).toBe(opened);
});

test("a kept promotion goes when its time is over", () => {
  VeskStorage.set(key, JSON.stringify(promotions.CODE));
  dropExpiredPromotion();
  expect(VeskStorage.getString(key)).toBeDefined();
  VeskStorage.set(key, JSON.stringify(promotions.EXPIRED));
  dropExpiredPromotion();
  expect(VeskStorage.getString(key)).toBeUndefined();
});
