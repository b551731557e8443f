/*
 * Computes price statistics from the world's trades and from the items now on sale. The two
 * product operations pass their request through tradesFor, so they agree on which sales count, and
 * differ in the reply: one adds statistics and charts, the other returns plain rows. The designer
 * list takes all trades without a filter and compares them with current offers for each lineup.
 */
import type { PartOf } from "@/api/gateway/codec";
import { type NameOf, toEnumName } from "@/api/gateway/enumeration";
import {
  type DiscoveryGetProductPriceRequest,
  DiscoveryGetProductPriceRequest_Duration as Duration,
  type DiscoveryListDesignerPricesResult_DesignerPrice_LineupPrice as LineupPrice,
} from "@/api/protocol/discovery";
import { ItemDto_Condition as Condition } from "@/api/protocol/records/item";
import type { Lineup } from "../world/catalogue";
import { DAY, dateInKorea } from "../world/durations";
import { type Item, isOnSale } from "../world/items";
import { type Trade, tradesOf } from "../world/trades";
import type { World } from "../world/world";
import type { Operations } from "./context";
import { designerRecord, lineupRecord } from "./records/catalogue";
import { imageRecord } from "./records/images";

/**
 * WHOLE moves the start to minus infinity, so each sale passes. UNRECOGNIZED moves it to the
 * present, which shuts out past sales.
 */
const DAYS: Record<NameOf<typeof Duration>, number> = {
  ONE_MONTH: 30,
  THREE_MONTH: 91,
  SIX_MONTH: 182,
  ONE_YEAR: 365,
  WHOLE: Number.POSITIVE_INFINITY,
  UNRECOGNIZED: 0,
};

/** The product's sales within the period and with the conditions. An empty list of conditions matches all. */
function tradesFor({ productId, duration, itemConditions }: DiscoveryGetProductPriceRequest, world: World): Trade[] {
  // The period is counted back from this moment in whole days: a sale 100 days old fails
  // THREE_MONTH (91) and passes SIX_MONTH (182).
  const since = Date.now() - DAYS[toEnumName(Duration, duration)] * DAY;
  return tradesOf(world).filter(
    ({ item, paidAt }) =>
      item.productId === productId &&
      paidAt >= since &&
      (itemConditions.length === 0 || itemConditions.includes(Condition[item.condition])),
  );
}

/**
 * Tests for undefined and not for falsiness, so an amount of 0 still becomes a price.
 */
const price = (amount: number | undefined) => (amount === undefined ? undefined : { amount });

/**
 * Without the comparator, sort would compare text and put 1000000 before 600000. The map makes a
 * new array, so the items keep their order.
 */
const sortedPrices = (items: readonly Item[]) => items.map((item) => item.price).sort((one, other) => one - other);

/**
 * x is the position within the trades passed in, so each condition's chart starts again at 0.
 */
function tradeChart(trades: readonly Trade[]) {
  return trades.map(({ item, paidAt }, x) => ({ date: dateInKorea(paidAt), x, y: item.price, isPurchase: true }));
}

/**
 * Sorting comes before numbering, so x rises with time. An item without a publishing time is
 * placed by its creation time.
 */
function offerChart(offers: readonly Item[]) {
  return offers
    .map((item) => ({ y: item.price, since: item.publishedAt ?? item.createdAt }))
    .sort((one, other) => one.since - other.since)
    .map(({ y, since }, x) => ({ date: dateInKorea(since), x, y }));
}

/** The line's lowest current price, compared with the lowest price at which it was sold. */
function lineupPrice(lineup: Lineup, world: World, trades: readonly Trade[]): PartOf<LineupPrice> {
  const offers = world.items.all.filter((item) => isOnSale(item) && item.lineupId === lineup.id);
  // Takes the lowest price, or undefined when nothing in the lineup is on sale.
  const [currentPrice] = sortedPrices(offers);
  const [lowestSoldPrice] = sortedPrices(trades.flatMap(({ item }) => (item.lineupId === lineup.id ? item : [])));
  // An offer at 900 against a lowest sale of 1000 gives -100, a price drop. Equal prices, or a
  // side with no price, give 0 and leave both flags false.
  const change = currentPrice === undefined || lowestSoldPrice === undefined ? 0 : currentPrice - lowestSoldPrice;
  return {
    lineup: lineupRecord(world, lineup),
    image: imageRecord(world, lineup.thumbnail),
    minPrice: price(currentPrice),
    hasPriceDrop: change < 0,
    hasPriceRising: change > 0,
    productPrices: world.products.getMany(lineup.productIds).map(({ id, name }) => ({
      productId: id,
      name,
      minPrice: price(sortedPrices(offers.filter(({ productId }) => productId === id))[0]),
    })),
  };
}

export const priceOperations = {
  // An unknown product throws. With no matching sales the three statistics are undefined, while
  // the store chart still shows current offers, since the period and conditions do not apply to
  // it.
  discoveryGetProductPrice(request, { world }) {
    const { id, name, thumbnail, designerId } = world.products.getOrThrow(request.productId);
    const trades = tradesFor(request, world);
    const prices = sortedPrices(trades.map(({ item }) => item));
    // Starting from 0 lets an empty list pass; the division further down is guarded by its length.
    const sum = prices.reduce((total, each) => total + each, 0);
    // The set gives one chart for each condition that occurs, in the order of first appearance
    // among the trades.
    const conditions = new Set(trades.map(({ item }) => item.condition));
    return {
      name,
      image: imageRecord(world, thumbnail),
      designer: designerRecord(world, world.designers.getOrThrow(designerId)),
      minPrice: price(prices[0]),
      averagePrice: price(prices.length > 0 ? Math.round(sum / prices.length) : undefined),
      maxPrice: price(prices.at(-1)),
      soldItemPrices: trades.map(({ item, paidAt }) => ({
        name: item.name,
        price: price(item.price),
        condition: Condition[item.condition],
        paidAtDate: dateInKorea(paidAt),
      })),
      storePriceStatsPoints: offerChart(world.items.all.filter((item) => isOnSale(item) && item.productId === id)),
      priceStats: [...conditions].map((condition) => ({
        condition: Condition[condition],
        priceStatsPoints: tradeChart(trades.filter(({ item }) => item.condition === condition)),
      })),
      calculatedAt: Date.now(),
    };
  },

  discoveryGetProductPriceWithoutStats(request, { world }) {
    const rows = tradesFor(request, world).map(({ item, paidAt }) => {
      // An item without a consignment keeps its row, with the consignment fields undefined. The
      // confirmed cost repeats the estimate, but not until agreedAt is set.
      const consignment = world.consignments.all.find((request) => request.item?.id === item.id);
      return {
        isConsignment: item.isConsignment,
        condition: Condition[item.condition],
        consignmentId: consignment?.id,
        firstProposalCostAmount: consignment?.estimate,
        confirmCostAmount: consignment?.agreedAt && consignment.estimate,
        priceAmount: item.price,
        originPriceAmount: item.originPrice,
        paidAt,
        publishedAt: item.publishedAt,
        productId: item.productId,
      };
    });
    return { item: rows, calculatedAt: Date.now() };
  },

  discoveryListDesignerPrices(_request, { world }) {
    // Read once and shared by all lineups, so each is compared with the same sales.
    const trades = tradesOf(world);
    const designerPrices = world.designers.all.map(({ id, name, icon }) => ({
      designerId: id,
      name,
      image: imageRecord(world, icon),
      lineupPrices: world.lineups.all
        .filter(({ designerId }) => designerId === id)
        .map((lineup) => lineupPrice(lineup, world, trades)),
    }));
    return { designerPrices, calculatedAt: Date.now() };
  },
} satisfies Operations;
