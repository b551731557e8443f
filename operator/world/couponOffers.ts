import type { UserCoupon } from "./coupons";
import { newId } from "./ids";
import { Refusal } from "./refusal";
import type { User } from "./users";
import type { World } from "./world";

const DAY = 86_400_000;

type Offer = Omit<UserCoupon, "id" | "userId" | "status" | "fromAt" | "toAt">;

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

/** What the shop gives for a code; a package's code begins with PACK. */
const OFFERS: Record<string, Offer[]> = {
  THANKYOU: [THANK_YOU],
  PACKWELCOME: [THANK_YOU, HALF_COMMISSION],
};

export const couponsOf = ({ coupons }: World, user: User) => coupons.all.filter(({ userId }) => userId === user.id);

/** Each person gets what a code stands for once. */
export function redeem(world: World, user: User, code: string, now = Date.now()): UserCoupon[] {
  const offers = OFFERS[code.toUpperCase()];
  if (!offers) throw new Refusal("BAD_REQUEST", "존재하지 않는 쿠폰 코드입니다.");
  const held = new Set(couponsOf(world, user).map(({ couponId }) => couponId));
  const missing = offers.filter(({ couponId }) => !held.has(couponId));
  if (missing.length === 0) throw new Refusal("BAD_REQUEST", "이미 등록한 쿠폰입니다.");
  return missing.map((offer) =>
    world.coupons.add({
      ...offer,
      id: newId("UC"),
      userId: user.id,
      status: "ACTIVE",
      fromAt: now,
      toAt: now + 30 * DAY,
    }),
  );
}

/** Takes offered coupons into use. */
export function download(world: World, user: User, couponIds: readonly string[]): UserCoupon[] {
  return couponIds.map((wanted) => {
    const offered = couponsOf(world, user).find(({ couponId, status }) => couponId === wanted && status === "PENDING");
    if (!offered) throw new Refusal("BAD_REQUEST", "받을 수 없는 쿠폰입니다.");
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
