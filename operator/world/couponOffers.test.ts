/*
 * Checks which coupons an item's page offers, and that the coupon for everybody can be downloaded
 * only once. Each test creates its own world and picks an item from the initial data by a
 * condition instead of an id.
 */
import { expect, test } from "vitest";
import { createWorld } from "../localWorld";
import { couponsOnPage, download } from "./couponOffers";
import type { Item } from "./items";
import { BUYER_ID, NEWCOMER_ID, SELLER_ID } from "./seed/people";

const onSale = ({ status, sellerId }: Item) => status === "PUBLISHED" && sellerId === SELLER_ID;

test.each<[string, (item: Item) => boolean, string | undefined, boolean]>([
  ["a visitor", onSale, undefined, true],
  ["a buyer", onSale, BUYER_ID, true],
  ["its own seller", onSale, SELLER_ID, false],
  ["a buyer when it is sold", ({ status }) => status === "SOLD", BUYER_ID, false],
  ["a buyer when it is a partner's", ({ external }) => external !== undefined, BUYER_ID, false],
])("coupons on an item's page for %s", (_who, isWanted, userId, isOffered) => {
  const world = createWorld();
  // `expect.unreachable` fails the test if no item matches, so a case cannot pass without an item.
  const item = world.items.all.find(isWanted) ?? expect.unreachable();
  expect(couponsOnPage(world, item, world.users.get(userId)).length > 0).toBe(isOffered);
});

test("a coupon offered to a visitor can be downloaded once after signing in", () => {
  const world = createWorld();
  const item = world.items.all.find(onSale) ?? expect.unreachable();
  const user = world.users.getOrThrow(NEWCOMER_ID);
  const offered = couponsOnPage(world, item).map(({ couponId }) => couponId);

  download(world, user, offered);
  // One entry, not two: the downloaded coupon now comes from the user's own coupons, and holding
  // it ends the general offer.
  expect(couponsOnPage(world, item, user).map(({ status }) => status)).toEqual(["ACTIVE"]);
  expect(() => download(world, user, offered)).toThrow("받을 수 없는 쿠폰입니다.");
});
