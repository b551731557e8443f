import { giveCoupon, type Offer, type UserCoupon } from "./coupons";
import { DAY } from "./durations";
import { newId } from "./ids";
import { type Item, isOnSale } from "./items";
import { refusal } from "./refusal";
import type { User } from "./users";
import type { World } from "./world";

const THANK_YOU: Offer = {
  couponId: "CP0000000101",
  name: "감사 쿠폰 1만원",
  description: "모든 상품에 사용할 수 있어요",
  discounts: "ITEM",
  method: "WON",
  value: 10_000,
};

const HALF_COMMISSION: Offer = {
  couponId: "CP0000000102",
  name: "안심구매 수수료 50% 할인",
  description: "최대 2만원까지 할인돼요",
  discounts: "BUYER_COMMISSION",
  method: "PERCENTAGE",
  value: 50,
  maxDiscount: 20_000,
};

/** Offered on item pages to every user who has not received it yet. */
export const FOR_EVERYBODY: Offer = {
  couponId: "CP0000000003",
  name: "안심구매 수수료 50% 할인",
  description: "최대 3만원까지 할인돼요",
  discounts: "BUYER_COMMISSION",
  method: "PERCENTAGE",
  value: 50,
  maxDiscount: 30_000,
};

/** Coupons by code. Codes of packages begin with PACK. */
const OFFERS: Record<string, Offer[]> = {
  THANKYOU: [THANK_YOU],
  PACKWELCOME: [THANK_YOU, HALF_COMMISSION],
};

export const couponsOf = ({ coupons }: World, user: User) => coupons.all.filter(({ userId }) => userId === user.id);

/** Gives the coupons of a code, each once per user. */
export function redeem(world: World, user: User, code: string, now = Date.now()): UserCoupon[] {
  const offers = OFFERS[code.toUpperCase()];
  if (!offers) throw refusal("존재하지 않는 쿠폰 코드입니다.");
  const held = new Set(couponsOf(world, user).map(({ couponId }) => couponId));
  const missing = offers.filter(({ couponId }) => !held.has(couponId));
  if (missing.length === 0) throw refusal("이미 등록한 쿠폰입니다.");
  return missing.map((offer) => giveCoupon(world, user.id, offer, now));
}

/** Coupons that this user or visitor can still download. */
function availableOffers(world: World, user?: User, now = Date.now()): UserCoupon[] {
  if (user && couponsOf(world, user).some(({ couponId }) => couponId === FOR_EVERYBODY.couponId)) return [];
  return [{ ...FOR_EVERYBODY, id: "", userId: user?.id ?? "", status: "PENDING", fromAt: now, toAt: now + 14 * DAY }];
}

/** Activates offered coupons. */
export function download(world: World, user: User, couponIds: readonly string[]): UserCoupon[] {
  return couponIds.map((wanted) => {
    const available = availableOffers(world, user).find(({ couponId }) => couponId === wanted);
    if (available) world.coupons.add({ ...available, id: newId("UC") });
    const offered = couponsOf(world, user).find(({ couponId, status }) => couponId === wanted && status === "PENDING");
    if (!offered) throw refusal("받을 수 없는 쿠폰입니다.");
    offered.status = "ACTIVE";
    return offered;
  });
}

/** The user's coupons that can reduce what a buyer pays, including those not downloaded yet. */
export function couponsForItem(world: World, user: User): UserCoupon[] {
  return couponsOf(world, user).filter(
    ({ discounts, status }) => discounts !== "SELLER_COMMISSION" && (status === "ACTIVE" || status === "PENDING"),
  );
}

/**
 * The coupons that an item's page offers. None for the visitor's own, sold and external items, because they cannot be
 * bought.
 */
export function couponsOnPage(world: World, item: Item, visitor?: User): UserCoupon[] {
  if (!isOnSale(item) || item.external || item.sellerId === visitor?.id) return [];
  return [...(visitor ? couponsForItem(world, visitor) : []), ...availableOffers(world, visitor)];
}
