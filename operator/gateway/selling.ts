/*
 * Answers requests about items for sale: details, recommendations, the seller, usable coupons and
 * imported items. Most operations look something up in the world and pass it to a record function.
 * Two of them change the world: one counts a view and the other stores an article.
 */
import { RecommendType } from "@/api/protocol/selling";
import { couponsOnPage } from "../world/couponOffers";
import type { Item } from "../world/items";
import { requireVisible } from "../world/selling";
import { fromSameSeller, ofSameCategory, ofSameProduct } from "../world/similarItems";
import type { World } from "../world/world";
import type { Operations } from "./context";
import { itemDetail } from "./itemDetail";
import { couponRecordFor } from "./records/coupons";
import { externalItemRecord } from "./records/externalItems";
import { itemRecord } from "./records/items";
import { sellerRecord } from "./records/sellers";

interface Recommendation {
  title: string;
  find(world: World, item: Item): Item[];
}

/**
 * Pairs each recommendation type with its title and its search, so a new type needs only an entry
 * here.
 */
const RECOMMENDATIONS: Record<number, Recommendation> = {
  [RecommendType.PRODUCT_RECOMMEND]: { title: "이 상품과 비슷한 상품", find: ofSameProduct },
  [RecommendType.SELLER_RECOMMEND]: { title: "판매자의 다른 상품", find: fromSameSeller },
  [RecommendType.CATEGORY_RECOMMEND]: { title: "함께 본 상품", find: ofSameCategory },
};

export const sellingOperations = {
  sellingGetItemDetail: ({ itemId }, context) => ({
    item: itemDetail(requireVisible(context.world, context.visitor, itemId), context),
  }),

  sellingListRecommendItems({ itemId, type }, context) {
    const recommendation = RECOMMENDATIONS[type];
    const item = context.world.items.get(itemId);
    // An unknown type or item gives an empty list, whereas the other lookups in these operations
    // throw.
    if (!recommendation || !item) return { recommendationList: [] };
    const items = recommendation.find(context.world, item).map((found) => itemRecord(found, context));
    // Only recommendations of the same product have the button enabled.
    const isEnableButton = type === RecommendType.PRODUCT_RECOMMEND;
    return { recommendationList: [{ title: recommendation.title, items, recommendType: type, isEnableButton }] };
  },

  sellingGetSeller: ({ sellerId }, { world }) => ({ seller: sellerRecord(world, world.users.getOrThrow(sellerId)) }),

  sellingListAvailableCoupons({ itemId }, { world, visitor }) {
    const item = world.items.getOrThrow(itemId);
    // The discounts are calculated as for a purchase with inspection and without points, since the
    // buyer hasn't chosen terms yet. They can differ from the discount under other terms.
    const terms = { transactionType: "INSPECTION", points: 0 } as const;
    return { userCoupons: couponsOnPage(world, item, visitor).map((coupon) => couponRecordFor(coupon, item, terms)) };
  },

  // Fails for an unknown id, and also for an item that wasn't imported, which `externalItemRecord`
  // refuses.
  sellingExternalItems: ({ externalItemId }, { world }) => ({
    externalItem: externalItemRecord(world.items.getOrThrow(externalItemId)),
  }),

  sellingViewCountExternalItems({ externalItemId }, { world }) {
    const item = world.items.getOrThrow(externalItemId);
    // Changes the stored item, so repeated calls keep counting and other records of the item show
    // the new number.
    item.viewCount += 1;
    return { viewCount: item.viewCount };
  },

  /** Stores the external article that the app has read. */
  sellingUpsertExternalItems({ externalItemId, crawledOriginContents }, { world }) {
    // An item that wasn't imported has nowhere to keep the article: nothing is stored and
    // `success` is false. An unknown id throws instead.
    const { external } = world.items.getOrThrow(externalItemId);
    if (external) external.article = crawledOriginContents;
    return { success: external !== undefined };
  },
} satisfies Operations;
