// @vitest-environment jsdom
import { beforeEach, expect, test, vi } from "vitest";
import { applyPromotion, removeExpiredPromotion } from "@/app/root/attribution/externalPromotion";
import { getDestination } from "@/app/root/attribution/useAppsFlyerDeepLink";
import { VeskStorage, VeskStorageIds } from "@/session/storage";
import { bottomModalVar, handleCloseBottomModal } from "@/ui/overlay/bottomModal/bottomModal";

test.each([
  [
    "the visitor's promotion, even if it also has a link",
    true,
    { deep_link_sub1: "V1", deep_link_value: "a" },
    { visitor: "V1" },
  ],
  ["deep_link_value after an installation", true, { deep_link_value: "vesk%3A%2F%2Ffaq" }, { link: "vesk://faq" }],
  ["deepLink rather than af_dp", true, { deepLink: "vesk%3A%2F%2Ffaq", af_dp: "b" }, { link: "vesk://faq" }],
  ["af_dp if there is no deepLink", false, { af_dp: "vesk%3A%2F%2Ffaq" }, { link: "vesk://faq" }],
  [
    "nothing of a promotion if the app was installed already",
    false,
    { deep_link_sub1: "V1", deep_link_value: "a" },
    undefined,
  ],
  ["nothing without data", false, undefined, undefined],
])("an attribution link opens %s", (_, isDeferred, data, destination) => {
  expect(getDestination({ isDeferred, data })).toEqual(destination);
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
  ["CODE", "WELCOME", undefined, "after the user has gone on"],
])("code %s: stored promotion %s, opened %s %s", async (code, kept, opened, when = "") => {
  const followed: string[] = [];
  await applyPromotion(
    code,
    (link) => followed.push(link),
    () => when === "",
  );
  expect(JSON.parse(VeskStorage.getString(key) ?? "{}").promotionCode).toBe(kept);
  expect([...bottomModalVar().categories, ...followed][0]).toBe(opened);
});

test("an expired promotion is removed from the storage", () => {
  VeskStorage.set(key, JSON.stringify(promotions.CODE));
  removeExpiredPromotion();
  expect(VeskStorage.getString(key)).toBeDefined();
  VeskStorage.set(key, JSON.stringify(promotions.EXPIRED));
  removeExpiredPromotion();
  expect(VeskStorage.getString(key)).toBeUndefined();
});
