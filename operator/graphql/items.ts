/*
 * Answers the `pd` schema's item operations: single items, views, recently viewed and followed
 * lists, campaign sections and searches. Resolvers read and change the shared `context.world` and
 * the caller's user in place, then turn items into records with `itemRecord`. Followed and keyword
 * lists page by creation time through `timePage`, while searches and campaign sections page with
 * `pageOf` and a `nextToken`.
 */
import { findCampaignSection } from "../world/campaignSections";
import { follow, unfollow } from "../world/follows";
import { findItems, type ItemOrder, sortItems } from "../world/itemSearch";
import type { Item, ItemStatus } from "../world/items";
import { pageOf } from "../world/pages";
import { isVisibleTo, requireVisible } from "../world/selling";
import type { GraphqlContext, Operations } from "./context";
import type { Input } from "./input";
import { itemRecord } from "./records/items";
import { userRecord } from "./records/users";

const PAGE_SIZE = 20;
/**
 * Applied when an item is added to the recent list, not when the list is read.
 */
const RECENT_ITEMS = 50;

export const itemRecords = (items: readonly Item[], context: GraphqlContext) =>
  items.map((item) => itemRecord(item, context));

/** Returns the items created at or before the given time, newest first. */
export function createdUntil(items: readonly Item[], fromAt: number | null | undefined): Item[] {
  // Only null and undefined lift the limit. A `fromAt` of 0 stays a real limit, which a truthiness
  // test would lose.
  const latest = fromAt ?? Number.POSITIVE_INFINITY;
  return sortItems(items, "CREATED_AT", true).filter(({ createdAt }) => createdAt <= latest);
}

/** Returns a page of items, and the time at which the next page starts. */
function timePage(items: readonly Item[], fromAt: number | null | undefined, context: GraphqlContext) {
  const page = createdUntil(items, fromAt).slice(0, PAGE_SIZE);
  const last = page.at(-1);
  // `createdUntil` includes its limit, so the next page must start one millisecond earlier or it
  // would repeat the last item: a last `createdAt` of 5000 gives 4999. An empty page gives
  // undefined. `count` covers the whole list, not the page.
  return { count: items.length, nextFromAt: last && last.createdAt - 1, items: itemRecords(page, context) };
}

/**
 * A request without a token is a first page, which `isReset` reports. `totalCount` is taken before
 * the page is cut. A missing or empty query becomes an empty keyword list.
 */
function search({ query, nextToken }: { query?: string | null; nextToken?: string | null }, context: GraphqlContext) {
  const found = sortItems(findItems(context.world, { keywords: query ? [query] : [] }), "ACCURACY", true);
  const page = pageOf(found, PAGE_SIZE, nextToken);
  return { isReset: !nextToken, totalCount: found.length, ...page, items: itemRecords(page.entries, context) };
}

/**
 * Takes the statuses first and returns a predicate, so it can be handed straight to `filter`. A
 * missing or empty list lets each item pass.
 */
export const hasStatusIn = (statusIn: readonly string[] | null | undefined) => (item: { status: ItemStatus }) =>
  !statusIn?.length || statusIn.includes(item.status);

/**
 * Maps the schema's order names to the world's. The `Record` type makes compilation fail when a
 * schema value has no entry. Two names differ: `PERSONALIZATION` and `RECOMMENDATION_SCORE`.
 */
const ORDERS: Record<Input<"ItemOrderTypeEnum">, ItemOrder> = {
  ACCURACY: "ACCURACY",
  CREATED_AT: "CREATED_AT",
  DISCOUNT_PERCENTAGE: "DISCOUNT_PERCENTAGE",
  FOLLOW_COUNT: "FOLLOW_COUNT",
  PERSONALIZATION: "AWS_PERSONALIZE",
  PRICE_AMOUNT: "PRICE_AMOUNT",
  RANDOM: "RANDOM",
  RECOMMENDATION_SCORE: "ENTRUST",
  VIEW_COUNT: "VIEW_COUNT",
};

export const itemOperations = {
  userListItemsInCampaignSection({ listItemsInCampaignSection: wanted }, context) {
    const { world } = context;
    const section = findCampaignSection(wanted.campaignSectionId);
    if (!section) return undefined;
    // Later keys win over the section's own query. Categories fall back to the section's when the
    // caller sends none, but designers and prices are taken from the request even when empty.
    // Conditions C and D are dropped, so A and C together search for A alone.
    const found = findItems(world, {
      ...section.query,
      statuses: ["PUBLISHED"],
      designerIds: wanted.designerIds,
      categoryIds: wanted.categoryIds.length > 0 ? wanted.categoryIds : section.query.categoryIds,
      conditions: wanted.itemConditions.filter((condition) => condition !== "C" && condition !== "D"),
      minPrice: wanted.minimumPriceAmount ?? undefined,
      maxPrice: wanted.maximumPriceAmount ?? undefined,
    });
    // The whole result is sorted before the page is cut, so the order runs on from one page to the
    // next.
    const page = pageOf(sortItems(found, ORDERS[wanted.orderType], wanted.isDesc), PAGE_SIZE, wanted.nextToken);
    const { id, nameTag, title, subTitle, description, sellerId, fontHexColor, fontType } = section;
    const seller = world.users.get(sellerId);
    return {
      isReset: !wanted.nextToken,
      totalCount: found.length,
      nextToken: page.nextToken,
      campaignSection: {
        id,
        nameTag,
        description,
        seller: seller && userRecord(seller, context),
        title: title === undefined ? undefined : { content: title, fontHexColor, fontType },
        subTitle: { content: subTitle, fontHexColor, fontType },
      },
      items: itemRecords(page.entries, context),
    };
  },

  // A hidden item and an unknown id both give undefined, so the caller can't tell them apart.
  userGetItem({ itemId }, context) {
    const item = context.world.items.get(itemId);
    return item && isVisibleTo(item, context.visitor) ? itemRecord(item, context) : undefined;
  },

  userViewItem({ viewItem }, { world, visitor }) {
    // Changes the stored item, and adds one on each call, also for a repeated view by the same
    // visitor.
    requireVisible(world, visitor, viewItem.itemId).viewCount += 1;
    return true;
  },

  userAddRecentlyViewedItem({ userAddRecentlyViewedItemInput: { itemId } }, context) {
    const { user, world } = context;
    const item = requireVisible(world, user, itemId);
    // Removing the id before putting it in front keeps the list free of duplicates: viewing b in
    // [a, b, c] gives [b, a, c]. The cut then drops the items viewed longest ago.
    user.recentItemIds = [item.id, ...user.recentItemIds.filter((id) => id !== item.id)].slice(0, RECENT_ITEMS);
    return itemRecord(item, context);
  },

  userListRecentlyViewedItems: (_args, context) =>
    itemRecords(context.world.items.getMany(context.user.recentItemIds), context),

  userHideThumbnail: () => false,

  userFollowItem({ followItem }, context) {
    const item = requireVisible(context.world, context.user, followItem.itemId);
    return itemRecord(follow(context.user.followedItemIds, item), context);
  },

  userUnfollowItem({ unfollowItem }, context) {
    // Following needs a visible item, but this looks the item up directly, so one that has since
    // been hidden can still be unfollowed.
    const item = context.world.items.getOrThrow(unfollowItem.itemId);
    return itemRecord(unfollow(context.user.followedItemIds, item), context);
  },

  userListFollowItems({ listFollowItems }, context) {
    const followed = context.world.items
      .getMany(context.user.followedItemIds)
      .filter(hasStatusIn(listFollowItems.statusIn));
    // The count and the paging apply to what is left after the status filter. Pages follow the
    // items' creation times, not the time they were followed.
    return timePage(followed, listFollowItems.fromAt, context);
  },

  userListItemsAndCountInKeywordNotification({ listItemsAndCountInKeywordNotification: { keyword, fromAt } }, context) {
    return timePage(findItems(context.world, { keywords: keyword ? [keyword] : [] }), fromAt, context);
  },

  userSearchItems({ searchItemsArgs }, context) {
    // This operation names the total `count` and returns no token, so `search`'s result is
    // reshaped here. The two dated variants below return it as it is.
    const { totalCount, items } = search(searchItemsArgs, context);
    return { count: totalCount, items };
  },
  userSearchItems202210: ({ searchItems202210 }, context) => search(searchItems202210, context),
  userSearchItems202303: ({ searchItems202303 }, context) => search(searchItems202303, context),
} satisfies Operations<"pd">;
