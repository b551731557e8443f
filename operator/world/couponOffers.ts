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
  highestDiscount: 20_000,
};

/** Offered on the items' pages to everybody who has not had it yet. */
export const FOR_EVERYBODY: Offer = {
  couponId: "CP0000000003",
  name: "안심구매 수수료 50% 할인",
  description: "최대 3만원까지 할인돼요",
  discounts: "BUYER_COMMISSION",
  method: "PERCENTAGE",
  value: 50,
  highestDiscount: 30_000,
};

/** What the shop gives for a code; a package's code begins with PACK. */
const OFFERS: Record<string, Offer[]> = {
  THANKYOU: [THANK_YOU],
  PACKWELCOME: [THANK_YOU, HALF_COMMISSION],
};

export const couponsOf = ({ coupons }: World, user: User) => coupons.all.filter(({ userId }) => userId === user.id);

/** Each person gets what a code stands for once. */
export function redeem(world: World, user: User, code: string, now = Date.now()): UserCoupon[] {
  const offers = OFFERS[code.toUpperCase()];
  if (!offers) throw refusal("존재하지 않는 쿠폰 코드입니다.");
  const held = new Set(couponsOf(world, user).map(({ couponId }) => couponId));
  const missing = offers.filter(({ couponId }) => !held.has(couponId));
  if (missing.length === 0) throw refusal("이미 등록한 쿠폰입니다.");
  return missing.map((offer) => giveCoupon(world, user.id, offer, now));
}

/** The open offer as this person, or a visitor, would get it. */
function openOffers(world: World, user?: User, now = Date.now()): UserCoupon[] {
  if (user && couponsOf(world, user).some(({ couponId }) => couponId === FOR_EVERYBODY.couponId)) return [];
  return [{ ...FOR_EVERYBODY, id: "", userId: user?.id ?? "", status: "PENDING", fromAt: now, toAt: now + 14 * DAY }];
}

/** Takes offered coupons into use. */
export function download(world: World, user: User, couponIds: readonly string[]): UserCoupon[] {
  return couponIds.map((wanted) => {
    const open = openOffers(world, user).find(({ couponId }) => couponId === wanted);
    if (open) world.coupons.add({ ...open, id: newId("UC") });
    const offered = couponsOf(world, user).find(({ couponId, status }) => couponId === wanted && status === "PENDING");
    if (!offered) throw refusal("받을 수 없는 쿠폰입니다.");
    offered.status = "ACTIVE";
    return offered;
  });
}

/** What could make this item cheaper for its buyer, held or still on offer. */
export function couponsForItem(world: World, user: User): UserCoupon[] {
  return couponsOf(world, user).filter(
    ({ discounts, status }) => discounts !== "SELLER_COMMISSION" && (status === "ACTIVE" || status === "PENDING"),
  );
}

/** What an item's page offers. Nothing where it cannot be bought: one's own item, a sold one, a partner's. */
export function couponsOnPage(world: World, item: Item, visitor?: User): UserCoupon[] {
  if (!isOnSale(item) || item.external || item.sellerId === visitor?.id) return [];
  return [...(visitor ? couponsForItem(world, visitor) : []), ...openOffers(world, visitor)];
}
