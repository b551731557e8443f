/*
 * Checks the item search through the gateway: filters, paging, hidden items, recently viewed items
 * and recommendations. The expected items are mostly calculated from an unrestricted search or
 * from the world itself, so they follow the prepared data. Several tests first make sure that
 * there is something to compare, because two empty lists would be equal. Most tests share one
 * world, so a change made to it stays for the tests after it.
 */
import { expect, test } from "vitest";
import type { PartOf } from "@/api/gateway/codec";
import { DiscoveryListDecksRequest_Type as DeckSet, type DiscoverySearchItemsResult } from "@/api/protocol/discovery";
import { type ItemDto, ItemDto_Condition, ItemDto_Status } from "@/api/protocol/records/item";
import {
  SearchItemParams_OrderType as Order,
  type SearchItemParams,
  SearchItemParams_SearchType as SearchType,
  SearchItemParams_ItemStatus as Status,
} from "@/api/protocol/records/itemSearch";
import { BUYER_ID } from "../world/seed/people";
import { openGateway } from "./testGateway";

/**
 * Shared by the tests below. The test that marks an item as sold opens a gateway of its own, which
 * keeps that change out of the other searches.
 */
const { call, world } = openGateway();

async function allItems(params: PartOf<SearchItemParams>): Promise<ItemDto[]> {
  // The limit stands after the spread and replaces one in params. The list is complete only while
  // no search matches more than 1000 items.
  const { result } = await call("discoverySearchItems", { params: { ...params, limit: { value: 1000 } } });
  return result?.items ?? [];
}

/**
 * An item without a price counts as 0, so it fails the filters with a lower bound.
 */
const price = ({ priceAmount }: ItemDto) => priceAmount?.amount ?? 0;
/**
 * Reads the representative category's Korean name. The shoes filter expects this one name even for
 * items in the categories below it.
 */
const category = ({ product }: ItemDto) => product?.representativeCategory?.nameForKorean;

/**
 * Each row pairs search parameters with a condition that describes the same items in terms of the
 * returned records. The two must match exactly, since both a missing and an extra item fail the
 * test.
 */
const filters: [name: string, params: PartOf<SearchItemParams>, fits: (item: ItemDto) => boolean][] = [
  [
    "a brand's Korean name with a model's",
    { queries: ["샤넬 클래식"] },
    ({ designer, name }) => designer?.name === "CHANEL" && name.includes("클래식"),
  ],
  ["a category with all below it", { categoryIds: ["CTSHOES00000"] }, (item) => category(item) === "신발"],
  [
    "a model, but none whose metal and category together read like it",
    { queries: ["클래식 장지갑"] },
    ({ name }) => name === "클래식 장지갑",
  ],
  [
    "a brand and a model without the space between them",
    { queries: ["에르메스버킨"] },
    ({ name }) => name.startsWith("버킨"),
  ],
  [
    "prices from and to",
    { minPriceAmount: { amount: 1_000_000 }, maxPriceAmount: { amount: 2_000_000 } },
    (item) => price(item) >= 1_000_000 && price(item) <= 2_000_000,
  ],
  [
    "a price without an upper bound, which travels as 0",
    { minPriceAmount: { amount: 5_000_000 }, maxPriceAmount: { amount: 0 } },
    (item) => price(item) >= 5_000_000,
  ],
  [
    "completed deals, by the query's own numbers",
    { statuses: [Status.PAID, Status.SOLD] },
    ({ status }) => ["PAID", "SOLD", "SOLD_EXTERNAL"].includes(ItemDto_Status[status]),
  ],
  [
    "grades",
    { conditions: [ItemDto_Condition.SS, ItemDto_Condition.V] },
    ({ condition }) => condition === ItemDto_Condition.SS || condition === ItemDto_Condition.V,
  ],
];

test.each(filters)("finds exactly the items for %s", async (_name, params, fits) => {
  const everything = await allItems({});
  const found = await allItems(params);
  // Without this line, a filter and a condition that both match nothing would pass.
  expect(found.length).toBeGreaterThan(0);
  // Sorting the ids leaves the order of the results out of the comparison.
  expect(found.map(({ id }) => id).sort()).toEqual(
    everything
      .filter(fits)
      .map(({ id }) => id)
      .sort(),
  );
});

test("requesting page after page returns every item once, in order", async () => {
  const seen: ItemDto[] = [];
  // Seven per page splits the brand's items over several requests. orderDesc is left out, so the
  // prices have to ascend.
  let params: PartOf<SearchItemParams> | undefined = {
    designerIds: ["DGCHANEL0001"],
    orderType: Order.PRICE_AMOUNT,
    limit: { value: 7 },
  };
  while (params) {
    const { result }: DiscoverySearchItemsResult = await call("discoverySearchItems", { params });
    seen.push(...(result?.items ?? []));
    // Continues with the params that came back plus the token, as a client would. A missing or
    // empty token makes params falsy and ends the loop.
    params = result?.nextToken && { ...result.params, nextToken: result.nextToken };
    // Stops the test if the tokens keep returning pages already seen, which would otherwise go on
    // without end.
    expect(seen.length).toBeLessThanOrEqual(result?.itemTotalCount ?? 0);
  }
  // Counts distinct ids, so a skipped item shows up as a smaller number. Together with the limit
  // inside the loop, this also rules out repeated items.
  expect(new Set(seen.map(({ id }) => id)).size).toBe((await allItems({ designerIds: ["DGCHANEL0001"] })).length);
  // Each map call creates a new array, so sorting the second one leaves the first as it was
  // received.
  expect(seen.map(price)).toEqual(seen.map(price).sort((one, other) => one - other));
});

test("drafts and deleted items are never found", async () => {
  const found = new Set((await allItems({})).map(({ id }) => id));
  // Read from the world directly, since the search is expected never to show these items.
  const hidden = world.items.all.filter(({ status }) => ["DRAFT", "REJECTED", "HIDE", "CANCELED"].includes(status));
  expect(hidden.length).toBeGreaterThan(0);
  expect(hidden.filter(({ id }) => found.has(id))).toEqual([]);
});

test("returns the signed-in user's recently viewed items, latest first", async () => {
  const viewed = (await allItems({})).slice(0, 3).map(({ id }) => id);
  // Sets the list directly instead of opening item pages. The first id stands for the item viewed
  // last.
  world.users.getOrThrow(BUYER_ID).recentItemIds = viewed;
  const params = { searchType: SearchType.RECENTLY_VIEWED, orderDesc: true };
  const { result } = await call("discoverySearchItems", { params }, BUYER_ID);
  expect(result?.items.map(({ id }) => id)).toEqual(viewed);
  // The same search without a user finds nothing and is not refused.
  expect(await allItems(params)).toEqual([]);
});

test("the main page has a heading for recently viewed items only while one of them is on sale", async () => {
  const shop = openGateway();
  // The id comes from the shared world and is looked up in the new one, so both have to start with
  // the same items.
  const viewed = shop.world.items.getOrThrow((await allItems({ statuses: [Status.PUBLISHED] }))[0]?.id ?? "");
  shop.world.users.getOrThrow(BUYER_ID).recentItemIds = [viewed.id];
  // A function, because the headings must be fetched again after the item's status changes.
  const headings = async () => {
    const { decks } = await shop.call("discoveryListDecksForInit", { type: DeckSet.APP_TAB }, BUYER_ID);
    // Looks only at the first deck. The operation sends blocks just for the main deck, so that one
    // has to come first.
    return decks[0]?.blocks.map(({ textLine }) => textLine?.content);
  };
  expect(await headings()).toContain("최근 본 상품");
  // This was the only viewed item, so none of them is on sale any more.
  viewed.status = "SOLD";
  expect(await headings()).not.toContain("최근 본 상품");
});

// The last row is the hardest: the search already finds all items of the brand that can be found,
// so the recommendations have to come from elsewhere.
test.each<[name: string, params: PartOf<SearchItemParams>]>([
  ["a keyword", { queries: ["샤넬 클래식"] }],
  ["a grade within a brand", { designerIds: ["DGCHANEL0001"], conditions: [ItemDto_Condition.S] }],
  ["a whole brand", { designerIds: ["DGCHANEL0001"] }],
])("recommendations for %s do not repeat the found items", async (_name, params) => {
  const listed = new Set((await allItems(params)).map(({ id }) => id));
  // Uses the same parameters as the search above, and only the search type differs.
  const recommended = await allItems({ ...params, searchType: SearchType.RECOMMENDED_ITEM });
  expect(recommended.length).toBeGreaterThan(0);
  expect(recommended.filter(({ id }) => listed.has(id))).toEqual([]);
});
