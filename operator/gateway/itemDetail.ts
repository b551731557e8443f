/*
 * Builds the data of the product page for one item, as the current viewer should see it. The
 * viewer's purchase is looked up first, because the purchase id, the buttons at the bottom and the
 * notice of an open bank transfer depend on it. The benefits for new customers are worked out
 * separately: a visitor sees the sign-up points, and a signed-in user may see the waived
 * commission, so the two never appear together.
 */
import type { PartOf } from "@/api/gateway/codec";
import {
  SellingGetItemDetailResult_FloatingButtonType as Buttons,
  type SellingGetItemDetailResult_Item,
} from "@/api/protocol/selling";
import { formatAmount } from "../world/amounts";
import { couponsOf } from "../world/couponOffers";
import type { UserCoupon } from "../world/coupons";
import { DAY } from "../world/durations";
import { type Item, type ItemStatus, isOnSale, isSold } from "../world/items";
import { calculatePrice, type Purchase, pointsForDeposit, purchaseOf } from "../world/purchases";
import { saleOf } from "../world/sales";
import type { User } from "../world/users";
import { WELCOME_POINTS } from "../world/welcomeGifts";
import type { World } from "../world/world";
import type { GatewayContext } from "./context";
import { lineupRecord } from "./records/catalogue";
import { imageRecord } from "./records/images";
import { itemRecord } from "./records/items";
import { sellerRecord } from "./records/sellers";
import { optional } from "./records/values";

/**
 * A status without an entry gives undefined, and the page then states no reason.
 */
const UNPURCHASABLE: Partial<Record<ItemStatus, string>> = {
  CANCELED: "삭제된 판매글입니다.",
  FAKE: "정품이 아닌 것으로 확인된 상품입니다.",
  HIDE: "숨김 처리된 판매글입니다.",
  REJECTED: "게시가 거절된 판매글입니다.",
};

/** The viewer's purchase of the item, or the purchase by which the viewer is selling it. */
function purchaseOfViewer(world: World, item: Item, viewer: User | undefined): Purchase | undefined {
  // A visitor has no purchase. This check also keeps a missing viewer from being compared with the
  // seller below.
  if (!viewer) return undefined;
  return item.sellerId === viewer.id ? saleOf(world, item).purchase : purchaseOf(world, viewer.id, item.id);
}

/** Selects the buttons at the bottom of the product page. */
function buttonsFor(item: Item, viewer: User | undefined, purchase: Purchase | undefined) {
  // The order of the checks matters, since several can hold at once. The paid purchase is tested
  // before isSold, because otherwise the buyer and seller of a finished deal would get CONFIRMED
  // like everybody else. For a visitor the id is undefined, so isSeller is false.
  const isSeller = item.sellerId === viewer?.id;
  if (item.external) return Buttons.EXTERNAL_ITEM;
  // A closed purchase keeps its paidAt, so the time of payment alone is not enough. Such a
  // purchase falls through to the checks on the item itself.
  if (purchase?.paidAt && purchase.status !== "CLOSED") {
    return isSeller ? Buttons.SELLER_INFORMATION : Buttons.BUYER_INFORMATION;
  }
  if (isSold(item)) return Buttons.CONFIRMED;
  // For a canceled item the seller falls through to the last line, like any other viewer.
  if (isSeller && item.status !== "CANCELED") return Buttons.SHARED_ORADEL;
  return isOnSale(item) ? Buttons.BUY : Buttons.CANCELED;
}

/** Announced within 24 hours of signing up, to users with a coupon for the whole commission. */
function firstPurchaseBenefit(world: World, item: Item, viewer: User | undefined) {
  // Milliseconds left of the first day: 20 hours after signing up, 4 hours remain. Without a
  // viewer the sum starts at 0 and ends up far below zero.
  const remaining = (viewer?.createdAt ?? 0) + DAY - Date.now();
  // Any purchase by the viewer ends the offer, whatever its status, even if it was never paid.
  if (!viewer || remaining <= 0 || world.purchases.all.some(({ buyerId }) => buyerId === viewer.id)) return undefined;
  // The price is calculated with the same terms with and without the coupon, so that its discount
  // can be compared with the commission.
  const terms = { transactionType: "DELIVERY", points: 0 } as const;
  const { commission } = calculatePrice(item, terms);
  // The discount has to equal the whole commission. With a commission of 27,930, a coupon for half
  // of it saves 13,965 and does not count.
  const isWaivedBy = (coupon: UserCoupon) =>
    coupon.status === "ACTIVE" &&
    coupon.discounts === "BUYER_COMMISSION" &&
    calculatePrice(item, terms, coupon).discount === commission;
  // A commission of 0 is excluded first, because a coupon that saves 0 on it would pass as a full
  // waiver.
  if (commission === 0 || !couponsOf(world, viewer).some(isWaivedBy)) return undefined;
  return { priceKrwAmount: { value: commission }, remainingPeriod: { value: remaining } };
}

export function itemDetail(item: Item, context: GatewayContext): PartOf<SellingGetItemDetailResult_Item> {
  // Uses visitor instead of user, whose getter throws when nobody is signed in. The product page
  // must work for visitors too.
  const { world, visitor } = context;
  // The two counts come from the seller's record and are sent again beside it as fields of the
  // item page. An item whose seller does not exist throws here.
  const { seller, displayedItemCount, soldItemCount } = sellerRecord(world, world.users.getOrThrow(item.sellerId));
  const purchase = purchaseOfViewer(world, item, visitor);
  // Uses get, so an item without a known lineup still has a page, just without that field.
  const lineup = world.lineups.get(item.lineupId);
  const { image, deepLink } = world.itemPageBanner;
  // Fields that end up undefined count as not set. This is how a missing purchase, label, lineup
  // or benefit is left out, and why an empty whenToGetIt is turned into undefined first.
  return {
    item: itemRecord(item, context),
    seller,
    sellerDisplayedItemCount: displayedItemCount,
    sellerSoldItemCount: soldItemCount,
    purchaseId: optional(purchase?.id),
    floatingButtonType: buttonsFor(item, visitor, purchase),
    hasVirtualBankAccountNumber: purchase?.payments.some(
      ({ status, virtualAccount }) => status === "PENDING" && virtualAccount,
    ),
    unpurchasableReason: optional(UNPURCHASABLE[item.status]),
    itemLabel: isSold(item) ? { value: "거래완료" } : undefined,
    imageLabelHtml: item.isConsignment ? { value: "<div>검수를 마친 <b>위탁 상품</b>이에요</div>" } : undefined,
    isDeleted: item.status === "CANCELED",
    itemInformationDescription: {
      whenToGetIt: optional(item.whenToGetIt || undefined),
      whereToGetIt: { value: item.whereToGetIt },
      whenPurchasePriceAmount: item.whenPurchasePrice,
      locationDescription: { value: item.locationDescription },
      description: { value: item.description },
    },
    freeInstallmentCardList: { maximumInstallmentMonth: 12, maximumFreeInstallmentMonth: 6 },
    virtualBankItemBenefit: {
      description: { value: `<div>가상계좌로 결제하면 <b>${formatAmount(pointsForDeposit(item))}P</b> 적립</div>` },
    },
    cardPromotionBenefit: { description: { value: "<div>신한카드 최대 <b>20,000원</b> 할인</div>" } },
    inspectionPriceHtml: "<div>100만원 이상 상품은 정품 검수 <b>무료</b></div>",
    middleBanner: { image: imageRecord(world, image), deepLink },
    lineup: lineup && lineupRecord(world, lineup),
    signUpBenefit: visitor ? undefined : { priceKrwAmount: { value: WELCOME_POINTS } },
    firstPurchaseCommissionRemainingPeriodBenefit: firstPurchaseBenefit(world, item, visitor),
  };
}
