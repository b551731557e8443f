/*
 * Checks which coupons a new user is offered for one item, and when the item page announces a
 * first purchase without commission. Each test prepares its own shop with the welcome coupons and
 * changes the world directly, then compares what the gateway operations return. The expected
 * amounts rest on the commission of a single bag.
 */
import { expect, test } from "vitest";
import type { UserCoupon } from "../world/coupons";
import { applyCoupon, getOrCreatePurchase } from "../world/ordering";
import { startPayment } from "../world/paying";
import { NEWCOMER_ID } from "../world/seed/people";
import { giveWelcomeGifts } from "../world/welcomeGifts";
import { openGateway } from "./testGateway";

const BAG = "IT0000000003";
/**
 * The buyer's commission for BAG. It follows from the prepared item and the price calculation, so
 * a change to either needs a new number here.
 */
const BAG_COMMISSION = 27_930;

/** A shop with a new user, who has the welcome coupons of somebody who agreed to marketing. */
function openShop() {
  const { world, call } = openGateway();
  const account = world.accounts.getOrThrow(NEWCOMER_ID);
  // Both consents are on the account before the gifts are given, so that giveWelcomeGifts can find
  // them.
  account.marketing.notification = { isGiven: true, at: Date.now() };
  account.personalInfoUse = { isGiven: true, at: Date.now() };
  giveWelcomeGifts(world, NEWCOMER_ID);
  const user = world.users.getOrThrow(NEWCOMER_ID);
  return { world, call, user, bag: world.items.getOrThrow(BAG), coupons: world.coupons };
}

/**
 * Maps each coupon's name to the amount it saves, which makes the comparison independent of order.
 * Two coupons with the same name would become one entry.
 */
const savings = ({ userCoupons }: { userCoupons: { name: string; discountMaxPriceAmount?: { amount: number } }[] }) =>
  Object.fromEntries(userCoupons.map(({ name, discountMaxPriceAmount }) => [name, discountMaxPriceAmount?.amount]));

test("sends what each coupon saves on the item", async () => {
  const { world, call, user } = openShop();
  // The first coupon saves a fixed 10,000. The second waives the whole commission, so it saves
  // 27,930.
  const expected = { "신규 가입 1만원 할인": 10_000, "구매 수수료 100% 할인": BAG_COMMISSION };
  const purchaseId = getOrCreatePurchase(world, user, BAG).id;
  expect(savings(await call("buyingListAvailableCoupons", { purchaseId }, user.id))).toEqual(expected);
  const onPage = savings(await call("sellingListAvailableCoupons", { itemId: BAG }, user.id));
  // The item page lists one coupon more than the purchase does. It halves the commission: 27,930 /
  // 2 = 13,965.
  expect(onPage).toEqual({ ...expected, "안심구매 수수료 50% 할인": BAG_COMMISSION / 2 });
});

test("offers no coupon that another payment has reserved", async () => {
  const { world, call, user, coupons } = openShop();
  const other = getOrCreatePurchase(world, user, "IT0000000049");
  // Takes the user's first coupon, which has to be the one for 10,000, since the last check
  // expects exactly that one to be gone. Without any coupon the test fails here.
  const reserved = coupons.all.find(({ userId }) => userId === user.id) ?? expect.unreachable();
  // The coupon is first applied to the other purchase and then named again when its payment
  // starts.
  applyCoupon(world, user, other.id, reserved.id);
  startPayment(world, user, other.id, { pgType: "TOSS_PAYMENTS", userCouponId: reserved.id });

  const purchaseId = getOrCreatePurchase(world, user, BAG).id;
  const offered = savings(await call("buyingListAvailableCoupons", { purchaseId }, user.id));
  // The comparison is exact: the reserved coupon is missing, while the unreserved one is still
  // offered at its full amount.
  expect(offered).toEqual({ "구매 수수료 100% 할인": BAG_COMMISSION });
});

/**
 * Changes the coupon in place, so the world that the gateway reads sees it as used.
 */
const use = (coupon: UserCoupon) => Object.assign(coupon, { status: "USED" });

// Each row has a case name, a change made to the shop before the request, and the announced
// amount, where undefined means no announcement.
test.each<[string, (shop: ReturnType<typeof openShop>) => void, number | undefined]>([
  ["a coupon for it", () => {}, BAG_COMMISSION],
  ["only used coupons", ({ coupons }) => coupons.all.forEach(use), undefined],
  ["an item without a commission", ({ bag }) => Object.assign(bag, { isNoBuyerCommission: true }), undefined],
])("announces a first purchase without commission to a user with %s", async (_case, prepare, amount) => {
  // The user has no purchase yet in this shop. With one, the first row would get undefined as
  // well.
  const shop = openShop();
  prepare(shop);
  const { item } = await shop.call("sellingGetItemDetail", { itemId: BAG }, NEWCOMER_ID);
  expect(item?.firstPurchaseCommissionRemainingPeriodBenefit?.priceKrwAmount?.value).toBe(amount);
});
