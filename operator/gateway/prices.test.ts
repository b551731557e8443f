/*
 * Checks the period and condition filters of the two price operations against a product with
 * exactly two sales. The world is rearranged while the file loads, and each case then sends the
 * same request to both operations, which must find the same prices.
 */
import { expect, test } from "vitest";
import type { PartOf } from "@/api/gateway/codec";
import {
  type DiscoveryGetProductPriceRequest,
  DiscoveryGetProductPriceRequest_Duration as Duration,
} from "@/api/protocol/discovery";
import { ItemDto_Condition as Condition } from "@/api/protocol/records/item";
import { DAY } from "../world/durations";
import type { Item } from "../world/items";
import { openGateway } from "./testGateway";

const { call, world } = openGateway();
const [model, ...otherModels] = world.products.all;
const productId = model?.id ?? "";

/** The only two sales of the model. */
const sales: (Pick<Item, "condition" | "price"> & { daysAgo: number })[] = [
  { condition: "A", price: 600_000, daysAgo: 170 },
  { condition: "S", price: 1_000_000, daysAgo: 10 },
];
// Moves all items to another model first, so that no seeded sale counts; the loop below then gives
// two of them back.
for (const item of world.items.all) item.productId = otherModels[0]?.id;
const paid = world.purchases.all.filter(({ status }) => status === "PAID");
for (const [index, { condition, price, daysAgo }] of sales.entries()) {
  const purchase = paid[index];
  if (!purchase) throw new Error("The shop has too few sales");
  // 170 days lie within six months (182) but beyond three (91); 10 days lie within one month.
  purchase.paidAt = Date.now() - daysAgo * DAY;
  Object.assign(world.items.getOrThrow(purchase.itemId), { productId, condition, price });
}

const cases: [asked: PartOf<DiscoveryGetProductPriceRequest>, prices: number[], average?: number][] = [
  [{}, [600_000, 1_000_000], 800_000],
  [{ duration: Duration.SIX_MONTH }, [600_000, 1_000_000], 800_000],
  [{ duration: Duration.THREE_MONTH }, [1_000_000], 1_000_000],
  [{ itemConditions: [Condition.A] }, [600_000], 600_000],
  [{ itemConditions: [Condition.A], duration: Duration.ONE_MONTH }, []],
];

test.each(cases)("%o finds the sales at %o", async (asked, prices, average) => {
  const request = { productId, ...asked };
  const stats = await call("discoveryGetProductPrice", request);
  expect(stats.soldItemPrices.map(({ price }) => price?.amount)).toEqual(prices);
  // Expected prices ascend, so the ends are the minimum and maximum; an empty list makes all three
  // undefined.
  expect([stats.minPrice, stats.averagePrice, stats.maxPrice].map((price) => price?.amount)).toEqual([
    prices[0],
    average,
    prices.at(-1),
  ]);

  const { item } = await call("discoveryGetProductPriceWithoutStats", request);
  expect(item.map(({ priceAmount }) => priceAmount)).toEqual(prices);
});
